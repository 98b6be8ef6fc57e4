using PB.Content;
using PB.Event;
using PB.Item;
using PB.UserContent;

namespace Zorpa;

/// <summary>What <see cref="EventManager"/> holds of the server's content, and of what the player did with it.</summary>
internal sealed class HeldContent
{
    public PBContentResponse? Content { get; set; }
    public PBUserContentResponse? OfPlayer { get; set; }

    /// <summary>Who has kept whom company, by their numbers. Null until the server told it.</summary>
    public HashSet<(int From, int To)>? Pairs { get; set; }

    /// <summary>How many friends the player has invited in each event, by its number.</summary>
    public Dictionary<int, int> InvitedCount { get; } = [];

    /// <summary>Everything that the player has bought from offers.</summary>
    public IReadOnlyList<PBUserSalesPopupEvent> SalesPurchases { get; set; } = [];

    /// <summary>The player's wins in a row. Null until the server told it or the town began.</summary>
    public PBUserVictoryEvent? WinsInRow { get; set; }

    /// <summary>How the player stands in the events with limited rewards.</summary>
    public List<PBUserLimitRewardEvent> LimitedRewards { get; } = [];

    /// <summary>Presents for coming back that wait for their board.</summary>
    public Queue<AttendEventInfo> AttendedEvents { get; } = [];

    /// <summary>Announcements and offers that wait for their screen.</summary>
    public List<PBPopupEventMaster> WaitingPopups { get; } = [];

    /// <summary>The numbers of those that were shown since the program began.</summary>
    public HashSet<int> ShownPopups { get; } = [];

    /// <summary>The numbers of those whose presents were taken since then.</summary>
    public HashSet<int> RewardedPopups { get; } = [];

    public bool IsEventListShown { get; set; }

    /// <summary>The device's copy was read since the program began.</summary>
    public bool IsCopyRead { get; set; }

    /// <summary>Whoever waits for the running check.</summary>
    public Action? Checked { get; set; }

    public Action? CheckFailed { get; set; }

    /// <summary>Whoever shows badges of events.</summary>
    public Action? BadgesChanged { get; set; }
}
