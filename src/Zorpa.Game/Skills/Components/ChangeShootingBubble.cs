namespace Zorpa;

/// <summary>The ball in the hands takes the colour that the player has chosen.</summary>
public sealed class ChangeShootingBubble : BaseSkillActionComponent
{
    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (args is [BubbleID colour, ..]) Game.Shooter.ChangeShootingBubble(colour);
    }
}
