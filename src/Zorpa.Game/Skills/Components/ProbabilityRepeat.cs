/*
 * Grants at most one repeat per start of the skill: a won roll raises a flag that stops further
 * rolls until DoStartSkill clears it.
 */
namespace Zorpa;

/// <summary>The skill may act once more.</summary>
public sealed class ProbabilityRepeat : BaseSkillActionComponent
{
    /// <summary>Percent.</summary>
    [SkillKeyProperty] public int Probability;

    private bool _repeat;

    public override void DoStartSkill(ISkillCaster caster) => _repeat = false;

    public override void DoReadyForSkill(ISkillCaster caster)
    {
        if (_repeat) UIManager.ShowUI<InGameCostumeFx>();
    }

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        // A lost roll leaves the flag down, so another action may roll again.
        if (_repeat || !RandomHelper.Probability(GetIntKey(caster, nameof(Probability)))) return;
        _repeat = true;
        Game.Cycle.SetSkillRepeat();
    }
}
