/*
 * Makes the invitation event for the month of a given day, without Recurring: number, dates and
 * prizes come straight from the calendar. The number depends on year and month alone, so each day
 * of a month leads to the same event.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Event;

namespace Zorpa.Backend;

/// <summary>Each month has an event for those who invite friends.</summary>
internal static class InviteEvents
{
    /// <summary>
    /// Chosen by month % 3: March gives 0 and rubies, January 1 and churros_time, February 2 and
    /// coins.
    /// </summary>
    private static readonly (string Item, int Count)[] GrandPrizes = [("ruby", 30), ("churros_time", 180), ("coin", 5000)];

    /// <summary>202612 is that of December 2026.</summary>
    public static int NumberOn(DateOnly day) => day.Year * 100 + day.Month;

    public static PBInviteEventMaster On(DateOnly day)
    {
        // GameDay.Start turns this into four in the morning in Korea, 19:00 UTC of the day before;
        // the event ends at that hour of the next month's first day.
        var first = new DateOnly(day.Year, day.Month, 1);
        var (item, count) = GrandPrizes[day.Month % GrandPrizes.Length];
        return new PBInviteEventMaster
        {
            EventMaster = new PBEventMaster
            {
                EventNo = NumberOn(day),
                StartDate = Timestamp.FromDateTimeOffset(GameDay.Start(first)),
                EndDate = Timestamp.FromDateTimeOffset(GameDay.Start(first.AddMonths(1))),
            },
            EventBadge = true,
            RewardInfoList =
            {
                new PBInviteEventReward { InviteCount = 3, ItemId = "churros", Count = 3 },
                new PBInviteEventReward { InviteCount = 10, ItemId = "coin", Count = 500 },
                new PBInviteEventReward { InviteCount = 20, ItemId = item, Count = count },
            },
        };
    }
}
