using PB.Event;

namespace Zorpa.Backend;

/// <param name="every">So many days lie between two beginnings. Day 0 of all was a Monday.</param>
/// <param name="days">So many of them it lasts.</param>
/// <param name="since">So many days later than others it begins.</param>
internal sealed class EveryFewDays<T>(int firstNo, int every, int days, Func<PBEventMaster, int, T> create, int since = 0)
    : Recurring<T>(firstNo, create) where T : class
{
    protected override int? TurnOn(DateOnly day) => Math.DivRem(day.DayNumber - since, every) is var (turn, passed) && passed < days ? turn : null;

    protected override (DateOnly First, DateOnly End) DatesOf(int turn)
    {
        var first = DateOnly.FromDayNumber(turn * every + since);
        return (first, first.AddDays(days));
    }
}
