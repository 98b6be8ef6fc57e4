namespace Zorpa;

/// <summary>The bubble points along any of the six directions.</summary>
public sealed class RandomRotationSetter : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args) => bubble.Transform.LocalAngle += 60 * bubble.Host.Random.Next(6);
}
