namespace Zorpa.Engine;

/// <summary>
/// Plays one sound for as long as it exists. Nobody makes room for it, as the events of <see cref="Sounds"/> do for each other.
/// </summary>
public sealed class SoundSource : Component
{
    private uint _id;

    public Sound? Sound { get; set; }
    public bool IsLoop { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    } = 1;

    public bool IsMuted
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public bool IsPaused { get; private set; }

    private float Loudness => IsMuted ? 0 : Volume;

    /// <summary>Goes on where it was paused, or begins anew.</summary>
    public void Play()
    {
        if (Sound is null || !IsRunning) return;
        if (IsPaused)
        {
            IsPaused = false;
            Refresh();
            return;
        }
        Stop();
        _id = Host.Sounds.NextId();
        Host.Sounds.Output.Play(_id, IsLoop ? Sound.Repeated() : Sound, Loudness);
    }

    public void Pause()
    {
        if (_id == 0) return;
        IsPaused = true;
        Host.Sounds.Output.Hold(_id);
    }

    public void Stop()
    {
        if (_id != 0) Host.Sounds.Output.Stop(_id);
        (_id, IsPaused) = (0, false);
    }

    protected override void OnDisabled() => Stop();

    private void Refresh()
    {
        if (_id != 0 && !IsPaused) Host.Sounds.Output.Turn(_id, Loudness);
    }
}
