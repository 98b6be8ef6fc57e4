namespace Zorpa;

/// <summary>Gives balls when the skill is cast.</summary>
public sealed class AddTurnOnSkillUse : BaseSkillActionComponent
{
    [SkillKeyProperty] public int TurnCount;

    public override void DoAction(ISkillCaster caster, params object?[] args) =>
        Game.Shooter.AddBallCount(GetIntKey(caster, nameof(TurnCount)));
}
