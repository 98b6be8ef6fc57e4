namespace Zorpa;

/// <summary>The next phase of the skill begins, and lasts for a certain time.</summary>
public class GoNextPhaseWithTime : BaseSkillActionComponent, ISkillTimer
{
    [SkillKeyProperty] public float Time;

    [Authored] public SkillPhaseType PhaseType { get; set; }

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        caster.GoNextPhase();
        caster.StartTimePhase(GetFloatKey(caster, nameof(Time)), PhaseType);
    }

    public virtual int GetTime(ISkillCaster caster) => (int)GetFloatKey(caster, nameof(Time));
}
