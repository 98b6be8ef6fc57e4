namespace Zorpa;

/// <summary>Ink over a friend. It splashes when it goes.</summary>
public class InkBubble : Bubble
{
    public override void RemoveSelf(float seconds)
    {
        if (!IsCollected) TakeEffect(EffectIdentifier.INK_EFFECT).Simulate();
        base.RemoveSelf(seconds);
    }
}
