namespace Zorpa;

/// <summary>A shot may bring balls.</summary>
public sealed class AddTurnOnFireWithPercentage : BaseSkillActionComponent
{
    [SkillKeyProperty] public int TurnCount;

    /// <summary>What a die of 100 must show at least: the more, the rarer.</summary>
    [SkillKeyProperty] public int Per;

    public override void DoArriveBubble(ISkillCaster caster)
    {
        if (RandomHelper.Random(1, 101) >= GetIntKey(caster, nameof(Per))) Game.Shooter.AddBallCount(GetIntKey(caster, nameof(TurnCount)));
    }
}
