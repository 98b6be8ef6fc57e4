namespace Zorpa;

/// <summary>Where a film is shown.</summary>
public sealed class VideoPlayer : Component
{
    private VideoClip? _film;

    public bool IsPrepared => _film.Exists() && _film.IsReady;
    public bool IsPlaying => _film.Exists() && _film.Object.IsActive && !_film.IsOver;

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
        _film = null;
    }
}
