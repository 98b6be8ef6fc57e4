using PB.Event;

namespace Zorpa.Backend;

/// <summary>From the first day of a month to its last.</summary>
internal sealed class EachMonth<T>(int firstNo, Func<PBEventMaster, int, T> create) : Recurring<T>(firstNo, create) where T : class
{
    protected override int? TurnOn(DateOnly day) => day.Year * 12 + day.Month - 1;

    protected override (DateOnly First, DateOnly End) DatesOf(int turn)
    {
        var first = new DateOnly(turn / 12, turn % 12 + 1, 1);
        return (first, first.AddMonths(1));
    }
}
