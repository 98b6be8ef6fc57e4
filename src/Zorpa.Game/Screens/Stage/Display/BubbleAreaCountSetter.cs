namespace Zorpa;

/// <summary>Writes how many balls are left, before the shooter gets to it.</summary>
public sealed class BubbleAreaCountSetter : Component
{
    protected override void OnCreated()
    {
        // Somebody may look at the plate alone.
        if (Game.HasInstance() && Game.Shooter.Exists())
            Object.FindRecursively("BallCount")?.Get<Text>()?.Value = Game.Shooter.GetRemainTurn().ToStaticString();
    }
}
