using System.Collections;

namespace Zorpa;

/// <summary>The phases of the game, in each of which every actor gets one call, and the order of a turn.</summary>
public partial class MainGameManager
{
    public virtual IEnumerator ReadyToGameStart()
    {
        _gameState = GAME_STATE.GAME_READY;
        return Tell(actor => actor.OnReadyToStart());
    }

    public virtual IEnumerator GameStart()
    {
        _gameState = GAME_STATE.GAME_PLAY;
        return Tell(actor => actor.OnGameStart());
    }

    public virtual IEnumerator Ready() => Tell(actor => actor.OnReady());

    public virtual IEnumerator WaitForFire() => Tell(actor => actor.OnWaitForFire());

    public IEnumerator Fire() => Tell(actor => actor.OnFire());

    public IEnumerator ArriveBubble() => Tell(actor => actor.OnArriveBubble());

    public IEnumerator Pop() => Tell(actor => actor.OnPop());

    public IEnumerator PostPop() => Tell(actor => actor.OnPostPop());

    public IEnumerator ArrangeBubble() => Tell(actor => actor.OnArrangeBubble());

    public IEnumerator CheckSkill() => Tell(actor => actor.OnCheckSkill());

    /// <summary>Left out when the stage was decided in this turn.</summary>
    public IEnumerator ReadyToNextTurn()
    {
        if (IsUnderPlay()) return Tell(actor => actor.OnReadyToNextTurn());
        GoNext();
        return Tell(_ => { });
    }

    public virtual IEnumerator EndTurn() => Tell(actor => actor.OnEndTurn());

    public IEnumerator CheckClear() => Tell(actor => actor.OnCheckClear());

    /// <summary>Pops, and flows, until nothing changes any more.</summary>
    public virtual IEnumerator DoPopArrange()
    {
        while (Game.Grid.IsUnderChanging())
        {
            yield return Do(Pop);
            yield return Do(PostPop);
            yield return Do(ArrangeBubble);
        }
    }

    /// <summary>One turn. It runs to its end even when the stage is decided on the way.</summary>
    public IEnumerator DoTurnCycle()
    {
        yield return Do(Ready);
        yield return DoPopArrange();
        yield return Do(WaitForFire);
        yield return DoPopArrange();
        yield return Do(Fire);
        yield return Do(ArriveBubble);
        yield return DoPopArrange();
        yield return Do(ReadyToNextTurn);
        yield return DoPopArrange();
        yield return DoCheckSkill();
        yield return Do(EndTurn);
        yield return DoPopArrange();
        yield return Do(CheckClear);
    }

    private IEnumerator DoCheckSkill()
    {
        yield return Do(CheckSkill);
        yield return DoPopArrange();
    }

    private IEnumerator Tell(Action<IActor> call)
    {
        foreach (var actor in GameActors) call(actor);
        yield return null;
    }
}
