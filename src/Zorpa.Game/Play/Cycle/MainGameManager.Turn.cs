using System.Collections;

namespace Zorpa;

// The phases of the game, in each of which every actor gets one call, and the order of a turn.
public partial class MainGameManager
{
    /// <summary>The turn goes on when the player shoots.</summary>
    public bool IsShotAwaited => CycleState == CYCLE_STATE.IN_CYCLE && CurrentCycleName == nameof(WaitForFire);

    public virtual IEnumerator ReadyToGameStart()
    {
        _gameState = GAME_STATE.GAME_READY;
        yield return Tell(actor => actor.OnReadyToStart());
        SceneManager.CompleteScenePrepare();
    }

    public virtual IEnumerator GameStart()
    {
        _gameState = GAME_STATE.GAME_PLAY;
        yield return Tell(actor => actor.OnGameStart());
        _gameEventListeners = Util.FindObjectOfClassType<IGameEventListener>();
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

    public IEnumerator WaitForContinue() => Tell(actor => actor.OnWaitForContinue());

    public IEnumerator Continue()
    {
        yield return Tell(actor => actor.OnContinue());
        GameContinue();
    }

    /// <summary>Skills that act by themselves, at the start of the game and after each turn.</summary>
    private IEnumerator DoCheckSkill() => DoAndSettle(CheckSkill);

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
        yield return DoAndSettle(Ready);
        yield return DoAndSettle(WaitForFire);
        yield return Do(Fire);
        yield return DoAndSettle(ArriveBubble);
        yield return DoAndSettle(ReadyToNextTurn);
        yield return DoCheckSkill();
        yield return DoAndSettle(EndTurn);
        yield return Do(CheckClear);
    }

    /// <summary>A phase, and what pops and flows after it. Asked first, a board that rests costs no step.</summary>
    private IEnumerator DoAndSettle(Func<IEnumerator> phase)
    {
        yield return Do(phase);
        if (Game.Grid.IsUnderChanging()) yield return DoPopArrange();
    }

    private IEnumerator Tell(Action<IActor> call) => Tell(GameActors, call);

    private static IEnumerator Tell(IReadOnlyList<IActor> actors, Action<IActor> call)
    {
        foreach (var actor in actors) call(actor);
        yield return null;
    }
}
