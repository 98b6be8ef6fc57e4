namespace Zorpa;

/// <summary>Ink over a friend. It splashes when it goes.</summary>
public class InkBubble : Bubble
{
    public override void RemoveSelf(float seconds)
    {
        // It stays for a while after its pop.
        var delay = seconds - PopManager.COLLECT_WAIT_TIME;
        if (delay > 0) DelayedAction(Splash, delay);
        else if (!IsCollected) Splash();
        base.RemoveSelf(seconds);
    }

    private void Splash() => TakeEffect(EffectIdentifier.INK_EFFECT).Simulate();
}
