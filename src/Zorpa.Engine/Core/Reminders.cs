namespace Zorpa.Engine;

/// <summary>Calls players back who look at something else. Only a window can do so, and only while the program runs.</summary>
public sealed class Reminders
{
    private readonly Clock _clock;
    private readonly List<Reminder> _planned = [];

    internal Reminders(Clock clock) => _clock = clock;

    public IReadOnlyList<Reminder> Planned => _planned;

    /// <summary>Replaces the one with the same number.</summary>
    public void Plan(int id, string text, TimeSpan delay)
    {
        Cancel(id);
        _planned.Add(new Reminder(id, text, _clock.UtcNow + delay));
    }

    public void Cancel(int id) => _planned.RemoveAll(reminder => reminder.Id == id);

    /// <summary>One whose moment has come, which is told only once; null when there is none.</summary>
    internal Reminder? TakeDue()
    {
        var due = _planned.Find(reminder => reminder.Due <= _clock.UtcNow);
        if (due is not null) _planned.Remove(due);
        return due;
    }
}
