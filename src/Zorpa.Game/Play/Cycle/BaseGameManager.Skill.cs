/*
 * Runs the phases of a skill beside those of the game, with a list of actors and a state of their
 * own. DoSkill fills the waiting list from SkillActors and runs the phase; EndSkillCycle shortens
 * the list until GoSkillNext marks the end. While the cycle type isn't GAME, Do keeps the game's
 * phase open, so each ChangeCycleType needs its ResetCycleType.
 */
using System.Collections;

namespace Zorpa;

public partial class BaseGameManager
{
    private readonly List<ISkillCaster> _skillCasters = [];
    private readonly List<IActor> _waitingSkillActors = [];
    private CYCLE_STATE _skillCycleState;
    private CYCLE_TYPE _cycleType;
    private CYCLE_TYPE _beforeCycleType;

    protected List<IActor> SkillActors { get; } = [];

    protected Func<IEnumerator>? CurrentSkillCycle { get; private set; }

    public bool IsGameCycle() => _cycleType == CYCLE_TYPE.GAME;

    public bool IsSkillCycle() => _cycleType == CYCLE_TYPE.SKILL;

    public bool IsSkillCycleEnd() => _skillCycleState == CYCLE_STATE.END_CYCLE;

    public virtual void StartSkillCycle(ISkillCaster caster) { }

    public void RegistSkillCaster(ISkillCaster caster) => _skillCasters.Add(caster);

    /// <summary>
    /// The tuple reads both old values before writing: going from GAME to SKILL leaves GAME
    /// remembered for the reset.
    /// </summary>
    public void ChangeCycleType(CYCLE_TYPE type) => (_beforeCycleType, _cycleType) = (_cycleType, type);

    /// <summary>Back to the one before; only one is remembered.</summary>
    public void ResetCycleType() => _cycleType = _beforeCycleType;

    /// <summary>Runs one phase of a skill to its end.</summary>
    public IEnumerator DoSkill(Func<IEnumerator> phase)
    {
        // List and state are set before the phase runs, because actors may report while the others
        // are still being told.
        _waitingSkillActors.Clear();
        _waitingSkillActors.AddRange(SkillActors);
        _skillCycleState = CYCLE_STATE.IN_CYCLE;

        CurrentSkillCycle = phase;
        Game.Witness?.OnMoment();
        yield return phase();
        while (IsWaiting() || !IsSkillCycle()) yield return Wait.EndOfStep;
        while (!IsGameCycleEnd() && !IsSkillCycleEnd()) yield return Wait.EndOfStep;
    }

    public void EndSkillCycle(IActor actor)
    {
        _waitingSkillActors.Remove(actor);
        if (_waitingSkillActors.Count == 0) GoSkillNext();
    }

    public void GoSkillNext() => _skillCycleState = CYCLE_STATE.END_CYCLE;

    /// <summary>Pops of a turn charge skills; those of skills and of the bonus don't.</summary>
    public void DoAfterPopToCaster(BubblePopInfo info)
    {
        if (!IsGameCycle()) return;
        foreach (var caster in _skillCasters) caster.DoAfterPop(info);
    }
}
