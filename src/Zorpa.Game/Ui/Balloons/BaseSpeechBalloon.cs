namespace Zorpa;

/// <summary>A balloon that stands somewhere by itself, as wide as its words, and goes after a while.</summary>
public sealed class BaseSpeechBalloon : Component
{
    [Authored] private Text _messageTxt = null!;
    [Authored] private Area _balloonImg = null!;
    [Authored] private float _widthOffset;
    [Authored] private float _time = 2;

    private Routine? _hideCycle;

    public void ShowMessage(string message)
    {
        _messageTxt.Value = message;
        Object.IsActive = true;
        _balloonImg.Resize(_balloonImg.Size with { X = _messageTxt.PreferredWidth + _widthOffset });
        _hideCycle?.Stop();
        _hideCycle = Run(Util.Delay(() => Object.IsActive = false, _time));
    }
}
