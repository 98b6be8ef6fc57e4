namespace Zorpa;

/// <summary>What <see cref="SoundManager"/> remembers.</summary>
internal sealed class SoundState
{
    private readonly HashSet<string> _posted = [];
    private long _step;

    /// <summary>Until the first start-up nothing is heard.</summary>
    public bool IsStarted { get; set; }

    /// <summary>Those that were asked for, whether or not they could be loaded.</summary>
    public List<string> LoadedBanks { get; } = [];

    /// <summary>The bank of each event.</summary>
    public Dictionary<string, string> Map { get; } = [];

    public string Bgm { get; set; } = "";
    public uint BgmId { get; set; }

    /// <summary>The music last asked for, which may still wait for its bank.</summary>
    public string WantedBgm { get; set; } = "";

    public string Env { get; set; } = "";
    public uint RainId { get; set; }

    /// <summary>Whether somebody who heard of a button's click played a sound for it.</summary>
    public bool HasClickSounded { get; set; }

    /// <summary>Whether an effect began in this very step.</summary>
    public bool WasPosted(string name, Clock clock)
    {
        if (_step != clock.Step) _posted.Clear();
        _step = clock.Step;
        return _posted.Contains(name);
    }

    /// <summary>False when it did already in this step.</summary>
    public bool TryPost(string name, Clock clock) => !WasPosted(name, clock) && _posted.Add(name);
}
