namespace Zorpa;

/// <summary>Gives balls to a player who goes on after the last one.</summary>
public sealed class AddTurnOnContinue : BaseSkillActionComponent
{
    [SkillKeyProperty] public int TurnCount;

    public override void OnGameContinue(ISkillCaster caster) => Game.Shooter.AddBallCount(GetIntKey(caster, nameof(TurnCount)));
}
