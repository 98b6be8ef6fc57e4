using PB.Event;

namespace Zorpa;

// What each kind of event does.
public static partial class EventManager
{
    /// <summary>Whether Gavri's oven rewards wins in a row.</summary>
    [Later("the oven")]
    public static bool IsOnGavriOven => false;

    /// <summary>It does so in the stage that is played.</summary>
    [Later("the oven")]
    public static bool IsOnGavriOvenStageActive => false;

    /// <summary>How many wins in a row the stage was begun with.</summary>
    [Later("the oven")]
    public static int CurrentGavriOvenStep => 0;

    /// <summary>What the oven has brought for them, the first one first.</summary>
    [Later("the oven")]
    public static List<PBVictoryEventReward> GetCurrentGavriOvenRewardIds() => [];

    /// <summary>The server has counted wins in a row for this player.</summary>
    [Later("the oven")]
    public static bool HasVictoryEvent => false;

    /// <summary>How many wins in a row the server has counted.</summary>
    [Later("the oven")]
    public static void UpdateGavriOvenEventUserData(PBUserVictoryEvent? record) { }

    /// <summary>The wins in a row that the oven counts.</summary>
    [Later("the oven")]
    public static void UpdateGavriOvenEventUserWinCount(int count) { }

    /// <summary>The oven begins with what the server tells of it.</summary>
    [Later("the oven")]
    public static void InitializeGavriOvenEvent() { }

    /// <summary>How far the player has come in events with limited rewards.</summary>
    [Later("limited rewards")]
    public static void UpdateUserLimitedRewardDatas(IEnumerable<PBUserLimitRewardEvent> records) { }

    [Later("limited rewards")]
    public static void InitializeLimitReward() { }

    [Later("attendance")]
    public static void InitializeAttendance() { }

    /// <summary>Opens the attendance screen when a day was counted.</summary>
    [Later("attendance")]
    public static void UpdateAttendEventPopup() { }

    /// <summary>Whoever shows a badge of events looks again.</summary>
    public static event Action? BadgesChanged
    {
        add => Current.BadgesChanged += value;
        remove => Current.BadgesChanged -= value;
    }

    /// <summary>On the buttons and counters around the town.</summary>
    public static void UpdateEventBadges() => Current.BadgesChanged?.Invoke();
}
