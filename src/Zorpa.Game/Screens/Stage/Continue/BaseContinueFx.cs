namespace Zorpa;

/// <summary>What a continue brings, in the middle of the screen for a moment.</summary>
public abstract class BaseContinueFx : BaseUI
{
    private const float Time = 3;

    [Authored] private Image _continueImage = null!;

    /// <summary>For 3, 5 and 7 balls.</summary>
    [Authored] private List<Sprite> _continueSprite = [];

    protected abstract string Sound { get; }

    public void PlayContinueEffect(int count)
    {
        if (count is 3 or 5 or 7) _continueImage.Sprite = _continueSprite[(count - 3) / 2];
        SoundManager.PlaySfx(Sound);
        PlayAnimation("Default");
        CloseAfter(Time);
    }
}
