namespace Zorpa;

/// <summary>Counts game time from the moment it is made.</summary>
internal readonly struct GameWatch()
{
    private readonly Clock _clock = Host.Current.Clock;
    private readonly double _begin = Host.Current.Clock.GameTime;

    private double Elapsed => _clock.GameTime - _begin;

    /// <summary>In the step that comes nearest, as all waits do.</summary>
    public bool HasPassed(float seconds) => Elapsed >= seconds - Clock.StepSeconds / 2;

    public float ShareOf(float seconds) => HasPassed(seconds) ? 1 : (float)(Elapsed / seconds);
}
