using System.Collections;

namespace Zorpa;

/// <summary>Where a film is shown.</summary>
public sealed class VideoPlayer : Component
{
    /// <summary>Seconds. A film that isn't ready by then is left out.</summary>
    private const float PREPARE_TIMEOUT = 2;

    [Authored] private Button _skipButton = null!;

    private VideoClip? _film;
    private bool _isSkipped;

    public bool IsPrepared => _film.Exists() && _film.IsReady;
    public bool IsPlaying => _film.Exists() && _film.Object.IsActive && !_film.IsOver;

    /// <summary>Plays a film until it is over or the player has seen enough of it.</summary>
    /// <param name="begins">Isn't called when there is nothing to see.</param>
    public IEnumerator Show(string videoName, Action begins)
    {
        if (Util.IgnoreVideoDevice() || QuentaResources.GetVideoClip(videoName) is not { } film) yield break;
        Prepare(film);
        for (var time = 0f; !IsPrepared && time < PREPARE_TIMEOUT; time += Clock.StepSeconds) yield return null;
        if (IsPrepared)
        {
            Object.IsActive = true;
            begins();
            Play();
            while (IsPlaying && !_isSkipped) yield return null;
        }
        Stop();
        Object.IsActive = false;
    }

    /// <summary>Takes the film, so that it can begin at once.</summary>
    public void Prepare(VideoClip film)
    {
        Stop();
        film.Object.IsActive = false;
        film.Object.SetParent(Object, keepWorld: false);
        film.Object.SiblingIndex = 0;
        _film = film;
    }

    public void Play() => _film?.Object.IsActive = true;

    public void Stop()
    {
        if (_film.Exists()) _film.Object.Destroy();
        (_film, _isSkipped) = (null, false);
    }

    protected override void OnCreated() => _skipButton.Clicked += () => _isSkipped = true;
}
