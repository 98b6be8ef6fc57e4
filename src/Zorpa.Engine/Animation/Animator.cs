namespace Zorpa.Engine;

/// <summary>Plays clips on the object and its children. <see cref="ClipSet"/> says what clips do to them.</summary>
public sealed class Animator : Component
{
    private ClipSet? _clips;
    private Rig? _rig;
    private Playback? _playback;
    private Playback? _usedPlayback;
    private float _speed = 1;
    private (float RoundTime, float Arrival) _shown;
    private long _firstStep;
    private HashSet<string>? _complaints;

    [Authored]
    public ClipSet? Clips
    {
        get => _clips;
        set
        {
            if (_clips == value) return;
            Leave();
            _clips = value;
            _rig = value is null ? null : new Rig(this, value);
            if (IsRunning) PlayFirst();
        }
    }

    /// <summary>The state that plays when the object comes to life.</summary>
    [Authored] public string? FirstState { get; set; }

    /// <summary>Lets the first state begin at any moment of it, so that friends side by side don't breathe as one.</summary>
    [Authored] public bool BeginsAnywhere { get; set; }

    /// <summary>The state that plays, or has ended and holds its last moment.</summary>
    public string? State => _playback?.Clip.Name;

    /// <summary>Seconds of one round of the state, at normal speed.</summary>
    public float Length => _playback?.Clip.Length ?? 0;

    /// <summary>The share of the state that has passed. Repeating states count on: 2.5 is the middle of the third round.</summary>
    public float Progress => _playback is { } playback ? (float)(playback.Time / playback.Clip.Length) : 0;

    /// <summary>The state holds its last moment. One that repeats never does.</summary>
    internal bool HasEnded => _playback is { Clip.Repeats: false, HasEnded: true };

    /// <summary>Players have seen the state to its end, or there is none.</summary>
    internal bool HasSettled => _playback is not { HasSettled: false };

    public float Speed
    {
        get => _speed;
        set
        {
            _speed = value;
            if (IsRunning) _playback?.GoOnAt(value);
        }
    }

    public bool Has(string state) => _clips?.Find(state) is not null;

    /// <summary>How fast a figure has to walk in that state at normal speed and size, so that its feet don't slide.</summary>
    public float PaceOf(string state) => _clips?.Find(state)?.Pace ?? 0;

    /// <summary>
    /// Starts a state at a share of its length and shows that moment at once.
    /// An unknown state, or an inactive object, is silently nothing.
    /// </summary>
    public void Play(string state, float at = 0) => Begin(state, at);

    /// <summary>
    /// Plays a state; the wait is over when it has ended, or its first round when it repeats.
    /// It also ends when another state takes over.
    /// </summary>
    public Wait PlayAndWait(string state) => Begin(state, 0) is { } playback ? new ForEnd(this, playback.Number) : Wait.Step;

    protected override void OnEnabled()
    {
        if (_playback is null)
        {
            PlayFirst();
            return;
        }
        _playback.GoOnAt(_speed);
        Host.Animators.Add(this);
    }

    /// <summary>Switched off alone it freezes as it stands; together with its object it forgets what it played.</summary>
    protected override void OnDisabled()
    {
        if (!Object.IsActiveInTree || !this.Exists()) Leave();
        _playback?.GoOnAt(0);
        Host.Animators.Remove(this);
    }

    /// <summary>Shows the present moment and makes the calls that are due.</summary>
    internal void Step()
    {
        if (_playback is not { } playback)
        {
            Host.Animators.Remove(this);
            return;
        }
        playback.Follow();
        if (playback.Moment != _shown) Show(playback);
        if (playback.Clip.Calls.Length > 0) MakeCalls(playback);
        if (playback == _playback && playback.HasSettled) Host.Animators.Remove(this);
    }

    /// <summary>Says once what is wrong between this object and its clips.</summary>
    internal void Complain(string text)
    {
        if ((_complaints ??= []).Add(text)) Host.Log.Warning(this, text);
    }

    private void PlayFirst()
    {
        if (FirstState is null || _clips?.Find(FirstState) is not { } first) return;
        // What comes back while it is still seen goes on from there.
        var begun = (Afterimage.Of(Object)?.TimeLeft ?? 0) / first.Length;
        Play(FirstState, BeginsAnywhere ? Host.Painter.Dice.NextSingle() : Math.Min(begun, 1));
    }

    private Playback? Begin(string state, float at)
    {
        // Other components may ask before the animator itself was enabled, so IsRunning is no guide.
        if (!this.Exists() || !IsEnabled || !Object.IsActiveInTree || _clips?.Find(state) is not { } clip) return null;

        if (_playback is null) _firstStep = Host.Clock.Step;
        // In the step in which it comes to life nobody has seen a pose yet that could flow over.
        var fade = Host.Clock.Step == _firstStep ? 0 : clip.Fade;
        // Bubbles play clips all the time, so one object serves for all of them.
        _playback = _usedPlayback ??= new Playback(Host.Clock);
        _playback.Begin(clip, at, _speed, fade);
        _rig!.Take(clip);
        Show(_playback);
        Host.Animators.Add(this);
        return _playback;
    }

    private void Leave()
    {
        if (_playback is null) return;
        _playback = null;
        _rig!.Release();
    }

    private void Show(Playback playback)
    {
        _shown = playback.Moment;
        _rig!.Show(_shown.RoundTime, _shown.Arrival);
    }

    private void MakeCalls(Playback playback)
    {
        var (from, until) = playback.TakePassed();
        var (number, clip) = (playback.Number, playback.Clip);
        foreach (var call in clip.Calls)
        {
            if (!IsPlaying(number)) return;
            if (call.IsIn(from, until, clip)) call.Make(this);
        }
    }

    private bool IsPlaying(int number) => _playback?.Number == number;

    private sealed class ForEnd(Animator animator, int number) : Wait
    {
        internal override bool IsOver(in Since since, Clock clock)
        {
            if (!animator.IsPlaying(number)) return true;
            if (!animator._playback!.HasEnded) return false;
            // Who waited finds everything in its last place.
            animator._playback.CatchUp();
            animator.Step();
            return true;
        }
    }
}
