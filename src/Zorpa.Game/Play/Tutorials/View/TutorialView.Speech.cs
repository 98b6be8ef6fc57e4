namespace Zorpa;

// What the guide says.
public sealed partial class TutorialView
{
    /// <summary>In the order of <see cref="TutorialSpeechType"/>, from the first one that says something.</summary>
    [Authored] private TutorialSpeechBalloon[] _speechHolders = null!;

    public void HideSpeech() => Array.ForEach(_speechHolders, balloon => balloon.HideMessage());

    /// <summary>Neither words nor pointers are seen while a step waits for its time.</summary>
    private void HideWords()
    {
        HideSpeech();
        HideArrow();
        HideHand();
    }

    private void ShowSpeech(TutorialComponent step)
    {
        if (step.SpeechType == TutorialSpeechType.None) return;
        _speechHolders[(int)step.SpeechType - 1].ShowMessage(Localizator.ToLocalString(step.MessageTag), step.CharAnimName);
        SoundManager.PlaySfx("tutorial_talk");
    }
}
