namespace Zorpa;

/// <summary>A balloon as large as its words.</summary>
public abstract class TalkingBalloon : BaseBalloon
{
    private const float BUBBLE_WIDTH_OFFSET = 56;

    /// <summary>Longer words take more lines.</summary>
    private const float MostWordsWidth = 300;

    [Authored] private Area _bubbleImage = null!;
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

    protected override void OnActive() => WriteMessage(_message);

    private void WriteMessage(string message)
    {
        _mainTxt.Value = message;
        ResizeUi();
    }
}
