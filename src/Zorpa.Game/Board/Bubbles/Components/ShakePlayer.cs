namespace Zorpa;

/// <summary>The bubble shakes its head.</summary>
public sealed class ShakePlayer : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args) => Move.Shake(0.2f, 0.05f, bubble.Object);
}
