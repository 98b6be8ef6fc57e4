namespace Zorpa;

// What the guide says, and where it stands meanwhile.
public sealed partial class TutorialView
{
    private const string Guide = "wenri_basic";

    /// <summary>In the order of <see cref="TutorialSpeechType"/>, from the first one that says something.</summary>
    [Authored] private List<TutorialSpeechBalloon> _speechHolders = null!;

    private CharacterBody? _characterInstance;

    public void HideSpeech() => _speechHolders.ForEach(balloon => balloon.HideMessage());

    /// <summary>Neither words nor pointers are seen while a step waits for its time.</summary>
    private void HideWords()
    {
        HideSpeech();
        HideArrow();
        HideHand();
    }

    private void ShowSpeech(TutorialComponent step)
    {
        HideSpeech();
        if (step.SpeechType == TutorialSpeechType.None) return;
        var balloon = _speechHolders[(int)step.SpeechType - 1];
        balloon.ShowMessage(Localizator.ToLocalString(step.MessageTag));
        if (balloon.CharHolder is { } seat) Seat(seat, step.CharAnimName);
        SoundManager.PlaySfx("tutorial_talk");
    }

    private void Seat(SceneObject seat, string motion)
    {
        if (!_characterInstance.Exists()) _characterInstance = CharacterManager.InstantiateCharacter(Guide);
        if (!_characterInstance.Exists()) return;
        _characterInstance.SetParentUiHolder(seat, isCentred: false);
        _characterInstance.InitUi();
        _characterInstance.PlayAnimation(motion);
    }

    private void CollectGuide()
    {
        if (_characterInstance.Exists()) CharacterManager.CollectCharacter(_characterInstance);
        _characterInstance = null;
    }
}
