namespace Zorpa;

/// <summary>A balloon as large as its words.</summary>
public abstract class TalkingBalloon : BaseBalloon
{
    private const float BUBBLE_WIDTH_OFFSET = 56;

    /// <summary>Longer words take more lines.</summary>
    private const float MostWordsWidth = 300;

    /// <summary>
    /// How near the words come to the edge of the screen, where pictures of events hang before them, and their tail to the end
    /// of the bubble.
    /// </summary>
    private const float Margin = 128, TailMargin = 54;

    [Authored] private Area _bubbleImage = null!;
    [Authored] private Area _tail = null!;
    [Authored] private Text _mainTxt = null!;

    private string _message = "";

    /// <param name="time">In seconds; 0 shows it until somebody hides it.</param>
    public void Show(string? message, float time)
    {
        _message = message ?? "";
        Show(time);
    }

    /// <summary>Its layout makes it as high as that takes.</summary>
    public void ResizeUi()
    {
        var width = Math.Min(MathF.Ceiling(_mainTxt.PreferredWidth), MostWordsWidth);
        _bubbleImage.Resize(_bubbleImage.Size with { X = width + BUBBLE_WIDTH_OFFSET });
        _bubbleImage.Rebuild();
    }

    /// <summary>Somebody speaks at the edge of the screen: the words stay on it, as far as their tail reaches.</summary>
    public override void RepositionPosition()
    {
        base.RepositionPosition();
        if (!Object.IsActive || Object.Parent?.Area is not { } canvas) return;
        var (half, place) = (_bubbleImage.Size.X / 2, Transform.LocalPosition.X);
        var aside = MathF.Max(0, canvas.Rect.Min.X + Margin + half - place) + MathF.Min(0, canvas.Rect.Max.X - Margin - half - place);
        var most = MathF.Max(0, half - TailMargin);
        aside = Math.Clamp(aside, -most, most);
        _bubbleImage.AnchoredPosition = _bubbleImage.AnchoredPosition with { X = aside };
        _tail.AnchoredPosition = _tail.AnchoredPosition with { X = -aside };
    }

    protected override void OnActive() => WriteMessage(_message);

    private void WriteMessage(string message)
    {
        _mainTxt.Value = message;
        ResizeUi();
    }
}
