namespace Zorpa;

/// <summary>The bubble goes, whatever its lives.</summary>
public sealed class ImmediatelyPop : BasePopComponent
{
    public override void Bomb(Bubble bubble, float delay)
    {
        if (bubble.Exists()) bubble.RemoveSelf(delay);
    }
}
