namespace Zorpa;

/// <summary>Brings the shooter as many balls as its number says. It is glad for a moment, then it flies there.</summary>
public class PlusBubble : Bubble
{
    private const float MOVE_TIME = 0.5f;

    /// <summary>Seconds from its start until the balls are counted.</summary>
    private const float WAIT_TIME = 0.5f;

    private const float JoyTime = 1;

    /// <summary>Seconds from its start until it has vanished. The game waits for that.</summary>
    private const float ShowTime = 1;

    [Authored] private Animator _gift = null!;

    // How far its flight bends to the side, and where on the way it does so.
    [Authored] private float _curveOffsetMin;
    [Authored] private float _curveOffsetMax;
    [Authored] private float _curvePointMin;
    [Authored] private float _curvePointMax;

    public override void CheckLife(float delayTime)
    {
        if (!IsUnPickable && Life < 1) RemoveSelf(delayTime + JoyTime);
    }

    public override void RemoveSelf(float seconds)
    {
        if (IsCollected) return;
        Game.Cycle.HoldPhase(this, seconds + ShowTime);
        DelayedAction(TakeOff, seconds);
    }

    public override void PlayPop() => _gift.Play("Cheer");

    public override void PlayBurn() => PlayPop();

    private void TakeOff()
    {
        PlayAnimation(BubbleAnimation.Fly);
        _gift.Play("Flap");
        SetSort(SortingLayer.ONINGAMEUI);
        var destination = Game.Shooter.NextBubbleHolder.Transform.Position with { Z = Transform.Position.Z };
        new CurvedFlight(_curvePointMin, _curvePointMax, _curveOffsetMin, _curveOffsetMax)
            .Start(Object, destination, MOVE_TIME, looksAhead: false, Ease.InOutCubic);
        DelayedAction(Arrive, WAIT_TIME);
        DelayedAction(Deactive, ShowTime);
        base.RemoveSelf(PopManager.COLLECT_WAIT_TIME);
    }

    private void Arrive()
    {
        Game.Shooter.AddBallCount(Value);
        Disappear();
        TakeEffect(EffectIdentifier.PLUS_EFFECT).SimulateNCollect(POP_EFFECT_PLAY_TIME);
    }
}
