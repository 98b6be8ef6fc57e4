using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Lets a text that is too long run through its window, again and again. It starts at the left of that, on one line.</summary>
public sealed class TweenText : Component
{
    private const float PIXELS_PER_STEP = 0.1f;

    private Text? _text;
    private float _threshold;
    private Routine? _animationCoroutine;

    [Authored] public float Speed { get; set; } = 1;

    /// <summary>Blanks between the end of the text and its next beginning.</summary>
    [Authored] public int Space { get; set; } = 1;

    /// <summary>Set the text anew before each call: this writes it twice, so that the second one follows without a gap.</summary>
    public void Tween()
    {
        if ((_text ??= Object.Get<Text>()) is not { } text) return;
        StopTween();
        text.Overflow = TextOverflow.Run;
        var words = text.Value;
        var width = text.PreferredWidth;
        text.Value = words + new string(' ', Space) + words;
        _threshold = text.PreferredWidth - width;
        _animationCoroutine = Util.Run(Scroll());
    }

    public void StopTween()
    {
        Place(0);
        _animationCoroutine?.Stop();
    }

    protected override void OnDisabled() => _animationCoroutine?.Stop();

    private IEnumerator Scroll()
    {
        for (var distance = 0f; this.Exists(); distance += Speed * PIXELS_PER_STEP)
        {
            if (MathF.Abs(distance) >= _threshold) distance = 0;
            Place(-distance);
            yield return null;
        }
    }

    private void Place(float x) => Object.Area?.AnchoredPosition = new Vector2(x, 0);
}
