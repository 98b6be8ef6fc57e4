namespace Zorpa.Engine;

/// <summary>The playing of one clip after another. It goes by the clock, so it is right whenever somebody asks.</summary>
internal sealed class Playback(Clock clock)
{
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
    }

    /// <summary>Seconds of the clip, over all rounds. The last half step counts as passed, as it does for waits.</summary>
    public double Time
    {
        get
        {
            var time = _time + (Now - _moment) * _rate;
            return !Clip.Repeats && time > Clip.Length - Clock.HalfStep ? Clip.Length : time;
        }
    }

    /// <summary>What there is to see: the time inside of the round, and how far the pose before has given way.</summary>
    public (float RoundTime, float Arrival) Moment => ((float)(Clip.Repeats ? Time % Clip.Length : Time), Arrival);

    public bool HasEnded => Time > Clip.Length - Clock.HalfStep;

    /// <summary>Nothing will change any more.</summary>
    public bool HasSettled => !Clip.Repeats && HasEnded && Arrival == 1;

    private float Arrival => _fade <= 0 ? 1 : Ease.Smooth.At(Math.Clamp((float)((Now - _begin) / _fade), 0, 1));
    private double Now => clock.Now(Clip.IsRealTime);

    public void GoOnAt(float rate)
    {
        _time = Time;
        _moment = Now;
        _rate = rate;
    }

    /// <summary>The stretch that has passed since this was asked last.</summary>
    public (double From, double Until) TakePassed()
    {
        var from = _calledUntil;
        _calledUntil = Time + Clock.HalfStep;
        return (from, _calledUntil);
    }
}
