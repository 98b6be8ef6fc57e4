using System.Collections;

namespace Zorpa;

// The bonus after a win: what is left of the stage turns into coins. It has phases and actors of its own.
public partial class MainGameManager
{
    private readonly List<IActor> _clearActors = [];
    private readonly List<IActor> _waitingClearActors = [];
    private CYCLE_STATE _clearCycleState;
    private bool _clearCycleSkipped;

    public bool IsClearCycleEnd() => _clearCycleState == CYCLE_STATE.END_CYCLE;

    public bool IsClearCycleSkipped() => _clearCycleSkipped;

    public void RegistClearActor(IActor actor) => _clearActors.Add(actor);

    /// <summary>An actor has done its share of the running phase.</summary>
    public void EndClearCycle(IActor actor)
    {
        _waitingClearActors.Remove(actor);
        if (_waitingClearActors.Count == 0) GoClearNext();
    }

    public void GoClearNext() => _clearCycleState = CYCLE_STATE.END_CYCLE;

    /// <summary>The running phase still ends by itself; those after it are left out.</summary>
    public void SkipClearCycle() => _clearCycleSkipped = true;

    public IEnumerator DoClearCycle()
    {
        ChangeCycleType(CYCLE_TYPE.CLEAR);
        yield return DoClear(ReadyForClear);
        yield return DoClear(ClearCharacterSkill);
        yield return DoClear(ClearShootingBubbles);
        yield return DoClear(ClearSpecialBubbles);
        yield return DoClear(EndClear);
        ResetCycleType();
    }

    public IEnumerator ReadyForClear()
    {
        SoundManager.PlayBgm("bgm_clear_bonus");
        return Tell(_clearActors, actor => actor.OnReadyForClear());
    }

    public IEnumerator ClearCharacterSkill() => Tell(_clearActors, actor => actor.OnClearCharacterSkill());

    public IEnumerator ClearShootingBubbles() => Tell(_clearActors, actor => actor.OnClearShootingBubbles());

    public IEnumerator ClearSpecialBubbles() => Tell(_clearActors, actor => actor.OnClearSpecialBubbles());

    public IEnumerator EndClear() => Tell(_clearActors, actor => actor.OnEndClear());

    private IEnumerator DoClear(Func<IEnumerator> phase)
    {
        if (_clearCycleSkipped) yield break;
        _waitingClearActors.Clear();
        _waitingClearActors.AddRange(_clearActors);
        _clearCycleState = CYCLE_STATE.IN_CYCLE;
        yield return phase();
        while (!IsClearCycleEnd()) yield return null;
    }
}
