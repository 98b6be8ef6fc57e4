namespace Zorpa;

/// <summary>Counts game time from the moment it is made. It stands still while the scene's loose work rests.</summary>
internal readonly struct GameWatch()
{
    private readonly Util _scene = Util.Instance;
    private readonly double _begin = Util.Instance.Time;

    private double Elapsed => _scene.Time - _begin;

    /// <summary>In the step that comes nearest, as all waits do.</summary>
    public bool HasPassed(float seconds) => Elapsed >= seconds - Clock.StepSeconds / 2;

    public float ShareOf(float seconds) => HasPassed(seconds) ? 1 : (float)(Elapsed / seconds);
}
