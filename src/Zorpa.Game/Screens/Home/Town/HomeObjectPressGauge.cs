namespace Zorpa;

/// <summary>Fills while a finger rests on something in the town.</summary>
[Bundleable("Home_EditLongTouch")]
public sealed class HomeObjectPressGauge : BaseUI
{
    private Slider? _slider;
    private uint _soundEventId;

    /// <summary>Full at 1.</summary>
    public float Value
    {
        get;
        set
        {
            field = value;
            _slider?.Value = value;
        }
    }

    public void StopGaugeSound()
    {
        Host.Sounds.Stop(_soundEventId);
        _soundEventId = 0;
    }

    protected override void OnInit() => _slider = Object.Find<Slider>(withInactive: true);

    protected override void OnShow()
    {
        Value = 0;
        SoundManager.PlaySfx("deco_hold_gauge", id =>
        {
            _soundEventId = id;
            // Its bank may take longer to load than the finger stays.
            if (!IsActive) StopUnlessFull();
        });
    }

    protected override void OnClose() => StopUnlessFull();

    private void StopUnlessFull()
    {
        if (Value < 1) StopGaugeSound();
    }
}
