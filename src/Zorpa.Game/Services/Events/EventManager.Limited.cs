using PB.Event;

namespace Zorpa;

// Events with rewards of which there are only so many for everybody.
public static partial class EventManager
{
    public static PBLimitRewardEventMaster? GetLimitedRewardEventMaster(int eventNo) =>
        EventInfo?.LimitRewardEvent?.Event.Master(eventNo);

    /// <summary>Null until the server told it. It changes in place, so screens may hold on to it.</summary>
    public static PBUserLimitRewardEvent? GetUserLimitedRewardEventData(int eventNo) => Current.LimitedRewards.Record(eventNo);

    /// <summary>Asks how the player stands and how many rewards are left, then calls. Without a second callback the player is told of a failure.</summary>
    public static void RequestUserLimitedRewardData(int eventNo, Action? callback, Action<long>? failCallback = null) =>
        Server.Request<PBUserLimitRewardEvent>(ServerAPI.RewardLimited(eventNo), reply =>
        {
            UpdateUserLimitedRewardData(reply);
            callback?.Invoke();
        }, failCallback);

    /// <summary>A stage brought news.</summary>
    public static void UpdateUserLimitedRewardDatas(IEnumerable<PBUserLimitRewardEvent> records)
    {
        foreach (var record in records) UpdateUserLimitedRewardData(record);
    }

    public static void UpdateUserLimitedRewardData(PBUserLimitRewardEvent record)
    {
        if (GetUserLimitedRewardEventData(record.EventNo) is { } held) held.Take(record);
        else Current.LimitedRewards.Add(record);
    }

    /// <summary>In the player's language. Empty when it has none.</summary>
    public static string GetLimitRewardImageUrl(PBLimitRewardEventMaster master) => master.EventMaster?.ImageUrl(Setting.Language) ?? "";

    /// <summary>The screen is to open with its picture.</summary>
    public static void InitializeLimitReward() =>
        EventPictures.LimitedReward.Renew((EventInfo?.LimitRewardEvent?.Event ?? []).Select(GetLimitRewardImageUrl));
}
