namespace Zorpa;

/// <summary>One of the places where a lesson's words can stand. It grows with them.</summary>
public sealed class TutorialSpeechBalloon : Component
{
    [Authored] private Text _messageTxt = null!;

    /// <summary>Where the guide stands; null for words alone.</summary>
    [Authored] public SceneObject? CharHolder { get; private set; }

    public void ShowMessage(string message)
    {
        Object.IsActive = true;
        _messageTxt.Value = message.Replace("\\n", "\n", StringComparison.Ordinal);
    }

    public void HideMessage() => Object.IsActive = false;
}
