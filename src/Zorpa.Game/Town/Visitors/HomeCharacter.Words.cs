namespace Zorpa;

// What it says, and the signs above its head.
public sealed partial class HomeCharacter
{
    public void ShowSpeech(string message, float time) { }

    public void ShowHintSpeech(string message, float time) { }

    public void ShowStoryReward() { }

    public void HideBalloons() { }

    /// <summary>Nothing above its head until <see cref="UnlockBalloon"/>.</summary>
    public void LockBalloon() { }

    public void UnlockBalloon() { }

    public bool IsActiveSpeechBalloon => false;

    /// <summary>Null only where there are no effects.</summary>
    public HomeEmotionBalloon? GetEmotionBalloon() => null;

    public void ShowMissionEmotion() { }

    public TouchInteractionInfo? GetCurrentTouchAction() => null;

    /// <summary>What comes to its mind is a photo that the player lacks.</summary>
    public bool GetCurrentIsPhotoHint() => false;

    public PhotoHintData? GetCurrentMovePhotoHint() => null;

    public CharacterActionData? GetCurrentMoveAction() => null;

    /// <summary>It has walked somewhere: something may come to its mind.</summary>
    public void StartMoveAction() { }

    /// <summary>Words, and the clip that goes with them.</summary>
    public sealed record TouchInteractionInfo(string SpeechKey, string MotionName);
}
