namespace Zorpa.Engine;

/// <summary>On which rungs the events stand that climb.</summary>
internal sealed class SoundClimbs(Clock clock)
{
    /// <summary>How far below the top a long row goes on.</summary>
    private static readonly int[] Sway = [1, 2, 1, 0];

    private readonly Dictionary<string, Row> _rows = [];

    /// <summary>Whether its last note began so short a time ago that another would only be noise.</summary>
    public bool Rests(string name, float rest, double now) =>
        _rows.TryGetValue(name, out var last) && !clock.HasPassed(last.Time, rest, now);

    /// <summary>The take that is next.</summary>
    public int Next(string name, SoundEvent what, double now)
    {
        var (climb, row) = (what.Climb!, new Row());
        if (_rows.TryGetValue(name, out var last))
        {
            if (!clock.HasPassed(last.Time, climb.Pause, now)) row = last with { Count = last.Count + 1 };
            else if (!clock.HasPassed(last.Time, climb.Memory, now))
                row = new Row(First: Math.Min(last.First + 1, what.Takes.Count - 1 - climb.Reach));
        }
        _rows[name] = row with { Time = now };
        var beyond = row.Count - climb.Reach;
        return row.First + (beyond <= 0 ? row.Count : Math.Max(0, climb.Reach - Sway[(beyond - 1) % Sway.Length]));
    }

    private readonly record struct Row(double Time = 0, int First = 0, int Count = 0);
}
