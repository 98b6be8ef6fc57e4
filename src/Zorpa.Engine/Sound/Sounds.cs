namespace Zorpa.Engine;

/// <summary>
/// All that is heard. Who may sound, and for how long, is decided here in steps of the game; so a game without a sound
/// device runs exactly like one with it.
/// </summary>
public sealed class Sounds
{
    private const float StopFade = 0.02f;

    private readonly Host _host;
    private readonly Random _random;
    private readonly SoundDials _dials = new();
    private readonly SoundOutput _output;
    private readonly EffectRules _effects;
    private readonly SoundClimbs _climbs;
    private readonly MusicTrack _music;
    private readonly HashSet<string> _missed = [];

    /// <summary>With which of its beginnings each piece was heard last.</summary>
    private readonly Dictionary<string, uint> _beginnings = [];

    private uint _lastId;

    internal Sounds(Host host)
    {
        _host = host;
        // Not the host's own chance: what is heard never changes what happens.
        _random = new Random(host.Settings.Seed);
        Banks = new SoundBanks(host);
        _output = new SoundOutput(Banks, _dials);
        _effects = new EffectRules(host.Clock);
        _climbs = new SoundClimbs(host.Clock);
        _music = new MusicTrack(_output);
        host.Paused += _output.Pause;
        host.Resumed += _output.Resume;
    }

    public SoundBanks Banks { get; }

    internal List<Hush> Hushes => _music.Hushes;
    internal SoundOutput Output => _output;

    /// <summary>In steps, so it stands still while the game is paused, as the sounds do.</summary>
    private double Now => (double)_host.Clock.Step / Clock.StepsPerSecond;

    /// <summary>
    /// Lets an event of a loaded bank be heard. The id that comes back stops it; it is 0 when nothing sounds, because no
    /// loaded bank has the event or because there is no room for it.
    /// </summary>
    /// <param name="softer">By so many decibels than usual.</param>
    public uint Post(string name, SceneObject? emitter = null, float softer = 0)
    {
        if (Banks.Find(name) is not { } what)
        {
            if (_missed.Add(name)) _host.Log.Warning(emitter, $"No loaded sound bank has the event \"{name}\".");
            return 0;
        }
        // Each rung is a sound of its own, but a row rests like one.
        if (what.Climb is not null && _climbs.Rests(name, what.Rest, Now)) return 0;
        var take = what.Takes[what.Climb is null ? _random.Next(what.Takes.Count) : _climbs.Next(name, what, Now)];
        if (what.IsMusic)
        {
            // Rooms that share a tune are entered without a break.
            if (_music.Current is { } current && current.Take == take) return current.Id;
            var music = Begin(what, take, emitter, softer) with { Beginning = NextBeginning(take.Sound) };
            _music.Play(music, Now);
            _music.Step(_effects.Playing, Now);
            return music.Id;
        }
        if (_effects.Rests(take, what.Rest, Now) || !_effects.HasRoom(what, out var loser)) return 0;
        // The air of a place doesn't begin again when somebody comes back to it.
        if (loser is { IsEndless: true } && loser.Take == take) return loser.Id;
        if (loser is not null) End(loser);
        var effect = Begin(what, take, emitter, softer);
        _effects.Add(effect);
        _output.Play(effect);
        _music.Step(_effects.Playing, Now);
        return effect.Id;
    }

    public void Stop(uint id)
    {
        if (_music.Current?.Id == id) _music.Stop(Now);
        for (var i = _effects.Playing.Count - 1; i >= 0; i--)
            if (_effects.Playing[i].Id == id) End(_effects.Playing[i]);
        _music.Step(_effects.Playing, Now);
    }

    public void StopAll()
    {
        _music.Stop(Now);
        while (_effects.Playing.Count > 0) End(_effects.Playing[^1]);
        _music.Step(_effects.Playing, Now);
    }

    public bool IsPlaying(uint id)
    {
        foreach (var effect in _effects.Playing)
            if (effect.Id == id) return true;
        return _music.Current?.Id == id;
    }

    /// <summary>Turns one of the <see cref="SoundDials"/>, from 0 to 100, for everything or for what one emitter posts.</summary>
    public void Set(string dial, float value, SceneObject? emitter = null)
    {
        _dials.Set(dial, value, emitter);
        foreach (var effect in _effects.Playing) _output.Refresh(effect);
        if (_music.Current is { } music) _output.Refresh(music);
    }

    /// <summary>From now on somebody listens, also to what began before and has no end.</summary>
    public Mixer Connect()
    {
        var mixer = _output.Connect();
        foreach (var effect in _effects.Playing)
            if (effect.IsEndless) _output.Play(effect);
        _music.Prepare();
        _music.Step(_effects.Playing, Now);
        return mixer;
    }

    internal void Step()
    {
        for (var i = _effects.Playing.Count - 1; i >= 0; i--)
        {
            var effect = _effects.Playing[i];
            if (!effect.IsEndless && _host.Clock.HasPassed(effect.Begun, effect.Take.Seconds, Now)) _effects.Playing.RemoveAt(i);
        }
        if (_effects.Playing.Find(static effect => effect.Event.Guest is not null) is { } air && Now >= air.GuestTime) HearGuest(air);
        _music.Step(_effects.Playing, Now);
    }

    /// <summary>Never 0.</summary>
    internal uint NextId() => ++_lastId == 0 ? ++_lastId : _lastId;

    /// <summary>Only the first one is left to chance, so that the same never comes twice in a row.</summary>
    private uint NextBeginning(string piece) =>
        _beginnings[piece] = _beginnings.TryGetValue(piece, out var last) ? last + 1 : (uint)_random.Next();

    private Playing Begin(SoundEvent what, SoundTake take, SceneObject? emitter, float softer) =>
        new(NextId(), what, take, emitter, softer + what.Vary * _random.NextSingle(), Now) { GuestTime = NextVisit(what.Guest) };

    private void HearGuest(Playing air)
    {
        air.GuestTime = NextVisit(air.Event.Guest);
        Post(air.Event.Guest!.Event, air.Emitter);
    }

    private double NextVisit(SoundGuest? guest) => guest is null ? 0 : Now + guest.Pause * (0.5 + _random.NextDouble());

    private void End(Playing effect)
    {
        _effects.Playing.Remove(effect);
        _output.Stop(effect, Math.Max(StopFade, effect.Event.Fade));
    }
}
