using System.Collections;

namespace Zorpa;

/// <summary>Calls again and again, by name. They go on as long as their object is there and active.</summary>
public sealed class Timer : Component
{
    private readonly Dictionary<string, Routine> _running = [];

    /// <summary>
    /// Calls every so many seconds of game time, first after that time. A timer of the same name ends.
    /// </summary>
    public void TimerStart(string? name, float delay, Action? action)
    {
        if (string.IsNullOrEmpty(name)) return;
        Stop(name);
        _running[name] = Run(Repeat(delay, action));
    }

    /// <summary>Stopped by its own action, a timer ends after that call.</summary>
    public void Stop(string name)
    {
        if (_running.Remove(name, out var routine)) routine.Stop();
    }

    public void StopAll()
    {
        foreach (var name in _running.Keys.ToArray()) Stop(name);
    }

    private static IEnumerator Repeat(float delay, Action? action)
    {
        var period = Wait.Seconds(delay);
        while (true)
        {
            yield return period;
            action?.Invoke();
        }
    }
}
