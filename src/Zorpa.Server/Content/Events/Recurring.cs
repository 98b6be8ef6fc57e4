using PB.Event;

namespace Zorpa.Backend;

/// <summary>An event that comes back by itself, each time under another number.</summary>
/// <param name="firstNo">Other events keep away from the million numbers that begin here.</param>
/// <param name="create">Fills in what it is about, which may depend on how often it was there.</param>
internal abstract class Recurring<T>(int firstNo, Func<PBEventMaster, int, T> create) where T : class
{
    private const int Numbers = 1_000_000;

    /// <summary>It begins for players who have won this main stage. Whoever has just arrived has the town to look at.</summary>
    public int FirstStage { get; init; } = 5;

    /// <summary>The one that runs on a day; null between two of them.</summary>
    public T? On(DateOnly day) => TurnOn(day) is { } turn ? Create(turn) : null;

    /// <summary>By its number, also when it is over.</summary>
    public T? Find(int eventNo) => eventNo - firstNo is >= 0 and < Numbers and var turn ? Create(turn) : null;

    protected abstract int? TurnOn(DateOnly day);

    /// <summary>Its first day, and the first one without it.</summary>
    protected abstract (DateOnly First, DateOnly End) DatesOf(int turn);

    private T Create(int turn)
    {
        var (first, end) = DatesOf(turn);
        return create(Headers.Between(firstNo + turn, first, end), turn);
    }
}
