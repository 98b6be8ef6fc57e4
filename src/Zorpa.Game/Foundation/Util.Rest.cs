namespace Zorpa;

// While another scene lies over this one, its loose work rests. The other one has work of its own.
public sealed partial class Util
{
    private double _restedFor;
    private double _restsSince;

    /// <summary>Seconds of game time in which loose work could run.</summary>
    internal double Time => Host.Clock.GameTime - _restedFor;

    /// <summary>From here on loose work belongs to that object, and ends with it. What ran so far rests, and is given back.</summary>
    public static Util HandOver(SceneObject other)
    {
        var resting = Instance;
        resting.RestRoutines();
        resting._restsSince = resting.Host.Clock.GameTime;
        Bind(other.Add<Util>());
        return resting;
    }

    /// <summary>It goes on where it was interrupted.</summary>
    public void TakeOver()
    {
        _restedFor += Host.Clock.GameTime - _restsSince;
        WakeRoutines();
        Bind(this);
    }
}
