namespace Zorpa;

/// <summary>So many shots since the stage began, or since the skill was cast.</summary>
public sealed class TurnCondition : BaseSkillConditionComponent
{
    [SkillKeyProperty] public int TurnCount;

    private int _currentTurnCount;

    public override void DoFire(ISkillCaster caster) => _currentTurnCount++;

    public override void DoStartSkill(ISkillCaster caster) => _currentTurnCount = 0;

    public override bool CheckCondition(ISkillCaster caster) => _currentTurnCount >= GetIntKey(caster, nameof(TurnCount));
}
