namespace Zorpa;

/// <summary>Gives the ball in the visitor's hands the colour that the player chose.</summary>
public sealed class ChangeShootingBubble : BaseSkillActionComponent
{
    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (args is [BubbleID colour, ..]) Game.Shooter.ChangeShootingBubble(colour);
    }
}
