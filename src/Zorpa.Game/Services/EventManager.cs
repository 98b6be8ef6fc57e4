using PB.Content;
using PB.Event;

namespace Zorpa;

/// <summary>What the server publishes: its configuration and every running event.</summary>
[Later("fetching the content, and what the player does in events")]
public static class EventManager
{
    /// <summary>Null until content came for the first time.</summary>
    public static PBContentResponse? EventInfo
    {
        get => Host.Current.Service<HeldContent>().Catalogue;
        set => Host.Current.Service<HeldContent>().Catalogue = value;
    }

    /// <summary>"0" for a key that isn't there, and empty while nothing is configured at all.</summary>
    public static string Config(string key) => EventInfo?.Config(key) ?? "";

    public static PBAchievementEventMaster? GetAchievementEventMaster(int eventNo) =>
        EventInfo?.AchievementEvent?.Event.Master(eventNo);

    public static PB.Event.PBAchievementEvent? GetAchievementEventSubMaster(int eventNo, int seq) =>
        GetAchievementEventMaster(eventNo)?.AchievementEvent.Step(seq);

    public static PBGostopEventMaster? GetGoStopEventMaster(int eventNo) => EventInfo?.GostopEvent?.Event.Master(eventNo);

    public static PBJewelBoxEventMaster? GetJewelBoxEventMaster(int eventNo) => EventInfo?.JewelBoxEvent?.Event.Master(eventNo);

    public static PBLimitRewardEventMaster? GetLimitedRewardEventMaster(int eventNo) =>
        EventInfo?.LimitRewardEvent?.Event.Master(eventNo);

    public static PBStampEventMaster? GetStampEvent(int eventNo) => EventInfo?.StampEvent?.Event.Master(eventNo);

    /// <summary>Whether Gavri's oven rewards wins in a row.</summary>
    [Later("the oven")]
    public static bool IsOnGavriOven => false;

    /// <summary>It does so in the stage that is played.</summary>
    [Later("the oven")]
    public static bool IsOnGavriOvenStageActive => false;

    /// <summary>The wins in a row that the oven counts.</summary>
    [Later("the oven")]
    public static void UpdateGavriOvenEventUserWinCount(int count) { }

    /// <summary>Asks the server for news, then calls one of the two.</summary>
    [Later("asking")]
    public static void Check(Action? callback = null, Action? failCallback = null) => callback?.Invoke();

    /// <summary>Queues and shows the popups that running events placed at this moment. False when there are none.</summary>
    [Later("event popups")]
    public static bool CheckEventPopup(EventPopupCheckTiming timing) => false;

    private sealed class HeldContent
    {
        public PBContentResponse? Catalogue { get; set; }
    }
}
