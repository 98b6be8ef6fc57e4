namespace Zorpa;

/// <summary>A ring around something that wants to be held. It fills while a finger rests there, and a full one counts as touched.</summary>
public sealed class TutorialObjectPressGauge : TutorialTemplate, IPressed, IReleased, ILeft
{
    /// <summary>Seconds.</summary>
    private const float PressTime = 0.7f;

    [Authored] private TouchBox _touchArea = null!;
    [Authored] private Image _fillImage = null!;
    [Authored] private SceneObject _gaugeObj = null!;
    [Authored] private SceneObject _handObj = null!;

    private bool _isHeld;
    private float _value;
    private uint _sound;

    /// <summary>Lies over something in the town.</summary>
    public void Surround(SceneObject thing)
    {
        Transform.Position = thing.Transform.Position with { Z = Transform.Position.Z };
        if (thing.Find<TouchBox>() is { } shape) _touchArea.Size = shape.Size;
    }

    public void OnPressed(Touch touch) => Hold(true);

    public void OnReleased(Touch touch) => Hold(false);

    public void OnLeft(Touch touch) => Hold(false);

    protected override void OnUpdate()
    {
        if (!_isHeld) return;
        _fillImage.FillAmount = _value += Host.Clock.Delta / PressTime;
        if (_value < 1) return;
        Hold(false);
        OnClick();
    }

    /// <summary>Whoever lets go begins anew.</summary>
    private void Hold(bool isHeld)
    {
        (_isHeld, _value) = (isHeld, 0);
        _fillImage.FillAmount = 0;
        (_gaugeObj.IsActive, _handObj.IsActive) = (isHeld, !isHeld);
        if (isHeld) SoundManager.PlaySfx("deco_hold_gauge", id => _sound = id);
        else Host.Sounds.Stop(_sound);
    }
}
