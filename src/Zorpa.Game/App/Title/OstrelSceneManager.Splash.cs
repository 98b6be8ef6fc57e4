using System.Collections;

namespace Zorpa;

// Who made the game, and the film after that.
public sealed partial class OstrelSceneManager
{
    private const float SplashTime = 1;

    [Authored] private SceneObject _androidVessaSplash = null!;
    [Authored] private SceneObject _xembiSplash = null!;
    [Authored] private SceneObject _vessaStudioSplash = null!;
    [Authored] private VideoPlayer _moviePlayer = null!;

    private IEnumerator ShowSplashes()
    {
        // Who works on a stage starts it fifty times a day.
        if (StageWish.IsOpen)
        {
            _androidVessaSplash.IsActive = false;
            yield break;
        }
        foreach (var splash in (SceneObject[])[_androidVessaSplash, _xembiSplash, _vessaStudioSplash])
        {
            splash.IsActive = true;
            yield return Util.WaitForSeconds(SplashTime);
            // The last one stays until the film begins.
            if (splash != _vessaStudioSplash) UIManager.FadeAway(splash);
        }
    }

    private IEnumerator ShowIntroVideo()
    {
        var language = Setting.Language == Setting.Languages.JAPAN ? Setting.Languages.JAPAN : Setting.Languages.ENGLISH;
        yield return _moviePlayer.Show($"hello xembi_intro1_{language}", begins: () => UIManager.FadeAway(_vessaStudioSplash));
        UIManager.FadeAway(_vessaStudioSplash);
    }
}
