/*
 * Runs a single routine from start to finish: home music, the scene reported as prepared, a wait
 * until no loading cover is shown, then the city's animation, and only at its end the UI with the
 * speaking balloon.
 */
using System.Collections;

namespace Zorpa;

/// <summary>After the coin game: the friends are free, and the next stage waits.</summary>
public sealed class IntroSecondLoader : Component
{
    [Authored] private Animator _city = null!;
    [Authored] private SceneObject _cityUI = null!;
    [Authored] private IntroSpeechBalloon _stageBalloon = null!;
    [Authored] private Button _stageButton = null!;

    /// <summary>
    /// Fades the UI only in the callback, so until the way has opened the button stays where it is.
    /// </summary>
    public void OnClickStage() => WayToStage.Open(opened: _ => UIManager.FadeAway(_cityUI));

    protected override void OnCreated()
    {
        UIManager.OnLoadIntro();
        _stageButton.Clicked += OnClickStage;
    }

    protected override void OnStarted() => Run(SeeCity());

    private IEnumerator SeeCity()
    {
        SoundManager.PlayHomeBgm();
        SceneManager.CompleteScenePrepare();
        while (LoadingManager.IsLoadingActive) yield return null;
        _city.Object.IsActive = true;
        yield return _city.PlayAndWait("Step2");
        _cityUI.IsActive = true;
        _stageBalloon.PlayCharAnim("In_Happy");
    }
}
