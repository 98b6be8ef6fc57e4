using System.Collections;

namespace Zorpa;

// Who made the game, and the film after that.
public sealed partial class OstrelSceneManager
{
    private const float SplashTime = 1;

    /// <summary>A film that isn't ready by then is left out.</summary>
    private const float PREPARE_TIMEOUT = 2;

    [Authored] private SceneObject _androidVessaSplash = null!;
    [Authored] private SceneObject _xembiSplash = null!;
    [Authored] private SceneObject _vessaStudioSplash = null!;
    [Authored] private VideoPlayer _moviePlayer = null!;
    [Authored] private Button _skipButton = null!;

    private bool _videoCompleted;

    /// <summary>Ends the film.</summary>
    public void OnClickSkipVideo() => _videoCompleted = true;

    private IEnumerator ShowSplashes()
    {
        // Who works on a stage starts it fifty times a day.
        if (Host.Service<StageWish>().Stage is not null)
        {
            _androidVessaSplash.IsActive = false;
            yield break;
        }
        foreach (var splash in (SceneObject[])[_androidVessaSplash, _xembiSplash, _vessaStudioSplash])
        {
            splash.IsActive = true;
            yield return Util.WaitForSeconds(SplashTime);
            // The last one stays until the film begins.
            if (splash != _vessaStudioSplash) splash.IsActive = false;
        }
    }

    private IEnumerator ShowIntroVideo()
    {
        var language = Setting.Language == Setting.Languages.JAPAN ? Setting.Languages.JAPAN : Setting.Languages.ENGLISH;
        if (!Util.IgnoreVideoDevice() && QuentaResources.GetVideoClip($"hello xembi_intro1_{language}") is { } film)
        {
            _moviePlayer.Prepare(film);
            for (var time = 0f; !_moviePlayer.IsPrepared && time < PREPARE_TIMEOUT; time += Clock.StepSeconds) yield return null;
            if (_moviePlayer.IsPrepared)
            {
                _moviePlayer.Object.IsActive = true;
                _vessaStudioSplash.IsActive = false;
                _moviePlayer.Play();
                while (_moviePlayer.IsPlaying && !_videoCompleted) yield return null;
            }
            _moviePlayer.Stop();
        }
        _moviePlayer.Object.IsActive = false;
        _vessaStudioSplash.IsActive = false;
    }
}
