namespace Zorpa.Engine;

/// <summary>
/// Brings the display's frames and the game's sixty steps a second together. Time is counted in whole frames of the
/// display, so a measurement that wavers never turns into a step too many here and one too few there.
/// </summary>
/// <param name="framesPerSecond">What the display says it shows.</param>
/// <param name="isHeldBack">Whether showing a frame waits for the display; a display that lies is found out.</param>
public sealed class Pace(TimeProvider time, double framesPerSecond, bool isHeldBack)
{
    /// <summary>After more seconds than this the game was stopped, not slow, and goes on where it was.</summary>
    private const double Stall = 0.25;

    /// <summary>Who sleeps through frames sleeps so much of one longer, or is shown a frame early.</summary>
    private const double Oversleep = 0.1;

    /// <summary>Frames in a row that came too early before the display counts as one that holds nothing back.</summary>
    private const int Proof = 6;

    /// <summary>
    /// Two clocks never agree. So much of a frame is forgiven each time, which makes one step a frame of
    /// everything between 59 and 61 Hz.
    /// </summary>
    private const double Forgiven = 1 / 59.0;

    private double _framesPerSecond = isHeldBack ? Own(framesPerSecond) : Clock.StepsPerSecond;
    private bool _isFresh = true;
    private int _early;
    private long _last;
    private long _due;
    private double _frames;
    private double _steps;

    /// <summary>Whether showing a frame waits for the display, as far as is known by now.</summary>
    public bool IsHeldBack { get; private set; } = isHeldBack;

    /// <summary>Call it when a frame begins: how many steps the game takes for it.</summary>
    public int BeginFrame()
    {
        var now = time.GetTimestamp();
        var elapsed = time.GetElapsedTime(_last, now).TotalSeconds;
        _last = now;
        if (_isFresh || elapsed > Stall) return StartAnew(now);

        _frames += elapsed * _framesPerSecond;
        FindOut(elapsed * _framesPerSecond);
        var shown = _frames switch
        {
            < 0.25 => 0,
            < 1.75 => 1,
            _ => (int)(_frames + 0.25),
        };
        _frames -= shown;
        _frames -= Math.Clamp(_frames, -Forgiven, Forgiven);

        _steps += shown * Clock.StepsPerSecond / _framesPerSecond;
        var steps = (int)(_steps + 0.001);
        _steps -= steps;
        return steps;
    }

    /// <summary>
    /// Call it when the frame is over: how long to sleep before the next one, where the display holds nothing back or
    /// fewer pictures are wanted than it shows.
    /// </summary>
    /// <param name="isShown">False when nothing had to be shown.</param>
    public TimeSpan Rest(bool isShown = true, int mostPictures = Clock.StepsPerSecond)
    {
        var showsAll = isShown && mostPictures >= Clock.StepsPerSecond;
        var frames = showsAll ? _framesPerSecond : Math.Min(mostPictures, _framesPerSecond);
        if (IsHeldBack && isShown)
            return TimeSpan.FromSeconds(frames < _framesPerSecond ? 1 / frames - (1 - Oversleep) / _framesPerSecond : 0);
        var now = time.GetTimestamp();
        _due = Math.Max(now, _due + (long)(time.TimestampFrequency / frames));
        return time.GetElapsedTime(now, _due);
    }

    private int StartAnew(long now)
    {
        _isFresh = false;
        _frames = _steps = 0;
        _due = now;
        return 1;
    }

    private void FindOut(double frames)
    {
        _early = frames < 0.75 ? _early + 1 : 0;
        if (!IsHeldBack || _early < Proof) return;
        IsHeldBack = false;
        _framesPerSecond = Clock.StepsPerSecond;
    }

    private static double Own(double framesPerSecond) =>
        framesPerSecond is 0 or (>= 59 and <= 61) ? Clock.StepsPerSecond : framesPerSecond;
}
