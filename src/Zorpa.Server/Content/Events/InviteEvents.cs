/*
 * Makes the invitation event of a month through EachMonth, which gives it dates and a number from
 * 10,000,000 on. Only the prize for 15 invitations changes from month to month.
 */
using PB.Event;

namespace Zorpa.Backend;

/// <summary>Each month has an event for those who invite friends.</summary>
internal static class InviteEvents
{
    private static readonly (string Item, int Count)[] GrandPrizes = [("ruby", 30), ("churros_time", 180), ("coin", 5000)];

    private static readonly Recurring<PBInviteEventMaster> All = new EachMonth<PBInviteEventMaster>(10_000_000, (header, month) =>
    {
        // January 2026 is turn 24312, which leaves 0: rubies. As 12 is a multiple of 3, a calendar
        // month gets the same prize each year.
        var (item, count) = GrandPrizes[month % GrandPrizes.Length];
        return new PBInviteEventMaster
        {
            EventMaster = header,
            EventBadge = true,
            RewardInfoList =
            {
                new PBInviteEventReward { InviteCount = 3, ItemId = "churros", Count = 3 },
                new PBInviteEventReward { InviteCount = 10, ItemId = "coin", Count = 500 },
                new PBInviteEventReward { InviteCount = 15, ItemId = item, Count = count },
            },
        };
    });

    /// <summary>
    /// Never null, because EachMonth has a turn for each day.
    /// </summary>
    public static PBInviteEventMaster On(DateOnly day) => All.On(day)!;

    public static int NumberOn(DateOnly day) => On(day).EventMaster.EventNo;
}
