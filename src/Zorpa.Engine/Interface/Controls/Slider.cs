namespace Zorpa.Engine;

/// <summary>
/// Shows a value by the length of its fill and the place of its knob, each within the rectangle right above it.
/// With a knob the player can move it; without one it is a mere gauge, which fingers don't notice.
/// A fill that appears bit by bit (<see cref="Image.Fill"/>) does so instead of growing.
/// </summary>
public sealed class Slider : Component
{
    private float _value;

    public event Action<float>? Changed;

    [Authored] public Area? Fill { get; set; }
    [Authored] public Area? Knob { get; set; }

    /// <summary>False: the knob only marks the value.</summary>
    [Authored] public bool IsInteractive { get; set => Change(ref field, value); } = true;

    [Authored] public float Minimum { get; set => Change(ref field, value); }
    [Authored] public float Maximum { get; set => Change(ref field, value); } = 1;

    [Authored]
    public float Value
    {
        get => Math.Clamp(_value, Minimum, Math.Max(Minimum, Maximum));
        set
        {
            var before = Value;
            _value = value;
            if (Value == before) return;
            Show();
            Host.Log.Tell(this, Changed, listener => listener(Value));
        }
    }

    /// <summary>How much of the range lies below the value, from 0 to 1.</summary>
    public float Share
    {
        get => Maximum > Minimum ? (Value - Minimum) / (Maximum - Minimum) : 0;
        set => Value = Minimum + (Maximum - Minimum) * value;
    }

    protected override void OnEnabled() => Show();

    private void Change<T>(ref T setting, T value)
    {
        setting = value;
        Show();
    }

    private void Show()
    {
        if (!IsRunning) return;
        if (Fill.Exists()) ShowFill(Fill);
        if (!Knob.Exists()) return;
        Knob.AnchorMin = Knob.AnchorMin with { X = Share };
        Knob.AnchorMax = Knob.AnchorMax with { X = Share };
        if (Object.Get<SliderGrip>() is { } grip) grip.IsEnabled = IsInteractive;
        else if (IsInteractive) Object.Add<SliderGrip>();
    }

    /// <summary>The fill never gets shorter than its round ends, so a little looks like a little and not like a splinter.</summary>
    private void ShowFill(Area fill)
    {
        fill.Object.IsActive = Share > 0;
        var image = fill.Object.Get<Image>();
        if (image is { Fill: not ImageFill.Whole })
        {
            image.FillAmount = Share;
            return;
        }
        var ends = image?.Sprite?.LeastAlong(0) ?? 0;
        fill.Pivot = fill.Pivot with { X = 0 };
        fill.AnchorMin = fill.AnchorMin with { X = 0 };
        fill.AnchorMax = fill.AnchorMax with { X = Share };
        fill.SizeDelta = fill.SizeDelta with { X = ends * (1 - Share) };
        fill.AnchoredPosition = fill.AnchoredPosition with { X = 0 };
    }
}
