namespace Zorpa;

/// <summary>A tub of sweets that go off upwards, a moment after something popped beside it.</summary>
public class CandyboxBubble : Bubble
{
    /// <summary>Seconds in which it gathers itself. It lets the eye follow from one tub to the next.</summary>
    private const float FuseTime = 0.15f;

    [Authored] private Animator _tub = null!;

    public override void DoPop(float delayTime) => base.DoPop(delayTime + FuseTime);

    public override void PlayPop()
    {
        _tub.Play("GoOff");
        DelayedAction(() => TakeEffect(EffectIdentifier.CANDY_EFFECT).SimulateNCollect(POP_EFFECT_PLAY_TIME), FuseTime);
    }

    public override void PlayBurn() => PlayPop();
}
