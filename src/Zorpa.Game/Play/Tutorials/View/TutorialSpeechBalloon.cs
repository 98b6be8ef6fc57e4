namespace Zorpa;

/// <summary>One of the places where a lesson's words can stand. It grows with them.</summary>
public sealed class TutorialSpeechBalloon : Component
{
    private const string Guide = "wenri_basic";

    [Authored] private Text _messageTxt = null!;

    /// <summary>Where the guide stands; null for words alone.</summary>
    [Authored] private CharacterHolder? _charHolder;

    /// <param name="motion">What the guide does meanwhile.</param>
    public void ShowMessage(string message, string motion)
    {
        Object.IsActive = true;
        _messageTxt.Value = message.Replace("\\n", "\n", StringComparison.Ordinal);
        _charHolder?.Show(Guide);
        _charHolder?.Play(motion);
    }

    public void HideMessage()
    {
        UIManager.FadeAway(Object);
        _charHolder?.Clear();
    }
}
