namespace Zorpa;

/// <summary>Few balls are left. Before the first cast it always holds.</summary>
public sealed class LeftTurnCondition : BaseSkillConditionComponent
{
    [SkillKeyProperty] public int LeftTurnCount;

    private int _currentTurnCount;

    public override void DoFire(ISkillCaster caster) => _currentTurnCount--;

    public override void DoStartSkill(ISkillCaster caster) => _currentTurnCount = StageManager.BalanceInfo?.StageBalance.BallCount ?? 0;

    public override bool CheckCondition(ISkillCaster caster) => _currentTurnCount <= GetIntKey(caster, nameof(LeftTurnCount));
}
