namespace Zorpa.Engine;

/// <summary>
/// The playing of one clip after another. It goes by the clock, so it is right whenever somebody asks. Only what is seen
/// of it waits at first for pictures that take long, or the opening of a popup would be over before anybody saw it.
/// </summary>
internal sealed class Playback(Clock clock)
{
    /// <summary>Steps after which a clip goes on whether it is seen or not.</summary>
    private const int Beginning = 24;

    /// <summary>How much faster it is seen until it has made up for what it waited.</summary>
    private const float Haste = 0.2f;

    private long _firstStep;

    /// <summary>How many seconds of the clip the players are behind.</summary>
    private double _behind;

    private double _begin;
    private float _fade;
    private double _time;
    private double _moment;
    private float _rate;
    private double _calledUntil;

    public Clip Clip { get; private set; } = null!;

    /// <summary>Grows with every clip, to tell one playing from the next.</summary>
    public int Number { get; private set; }

    /// <param name="at">Where to begin, as a share of the length.</param>
    /// <param name="rate">Seconds of the clip that pass in a second.</param>
    /// <param name="fade">Seconds in which the pose before gives way.</param>
    public void Begin(Clip clip, float at, float rate, float fade)
    {
        Clip = clip;
        Number++;
        _fade = fade;
        _rate = rate;
        _begin = _moment = Now;
        _time = _calledUntil = at * clip.Length;
        _firstStep = clock.Step;
        _behind = 0;
    }

    /// <summary>Seconds of the clip, over all rounds. The last half step counts as passed, as it does for waits.</summary>
    public double Time => Limited(Passed);

    /// <summary>What there is to see: the time inside of the round, and how far the pose before has given way.</summary>
    public (float RoundTime, float Arrival) Moment =>
        (Clip.PoseAt((float)(Clip.Repeats ? SeenTime % Clip.Length : SeenTime)), Arrival);

    public bool HasEnded => Time > Clip.Length - Clock.HalfStep;

    /// <summary>Nothing will change any more.</summary>
    public bool HasSettled => !Clip.Repeats && SeenTime == Clip.Length && Arrival == 1;

    private double Passed => _time + (Now - _moment) * _rate;
    private double SeenTime => Limited(Passed - _behind);
    private float Arrival => _fade <= 0 ? 1 : Ease.Smooth.At(Math.Clamp((float)((Now - _begin) / _fade), 0, 1));
    private double Now => clock.Now(Clip.IsRealTime);

    public void GoOnAt(float rate)
    {
        _time = Time;
        _moment = Now;
        _rate = rate;
    }

    /// <summary>Once a step, before it is shown.</summary>
    public void Follow()
    {
        var passed = (Clip.IsRealTime ? Clock.StepSeconds : clock.Delta) * _rate;
        if (clock.Step - _firstStep <= Beginning && clock.IsMissed(_firstStep)) _behind += passed;
        else _behind = Math.Max(0, _behind - passed * Haste);
    }

    /// <summary>Whoever looks from now on is up to date.</summary>
    public void CatchUp() => (_firstStep, _behind) = (0, 0);

    /// <summary>The stretch that has passed since this was asked last.</summary>
    public (double From, double Until) TakePassed()
    {
        var from = _calledUntil;
        _calledUntil = Time + Clock.HalfStep;
        return (from, _calledUntil);
    }

    private double Limited(double time) => !Clip.Repeats && time > Clip.Length - Clock.HalfStep ? Clip.Length : time;
}
