using PB.Content;
using PB.Event;

namespace Zorpa;

/// <summary>What the server publishes: its configuration and every running event. Nobody else keeps a copy.</summary>
public static partial class EventManager
{
    /// <summary>Null until content came for the first time.</summary>
    public static PBContentResponse? EventInfo { get => Current.Content; set => Current.Content = value; }

    private static HeldContent Current => Host.Current.Service<HeldContent>();

    /// <summary>"0" for a key that isn't there, and empty while nothing is configured at all.</summary>
    public static string Config(string key) => EventInfo?.Config(key) ?? "";

    /// <summary>The main stages of an episode, in their order.</summary>
    public static List<PBStageMaster> GetStageMasterListByEpisodeNum(int episode) =>
        [.. EventInfo?.StageContent?.OfEpisode(episode) ?? []];

    public static PBAchievementEventMaster? GetAchievementEventMaster(int eventNo) =>
        EventInfo?.AchievementEvent?.Event.Master(eventNo);

    public static PB.Event.PBAchievementEvent? GetAchievementEventSubMaster(int eventNo, int seq) =>
        GetAchievementEventMaster(eventNo)?.AchievementEvent.Step(seq);

    /// <summary>What a step of an achievement event or of a stamp card asks for; null when it isn't known.</summary>
    public static PB.Event.PBAchievementEvent? GetFeat(int eventNo, int seq) =>
        GetAchievementEventSubMaster(eventNo, seq) ?? GetStampEvent(eventNo)?.AchievementEvent.Step(seq);

    public static PBGostopEventMaster? GetGoStopEventMaster(int eventNo) => EventInfo?.GostopEvent?.Event.Master(eventNo);

    public static PBJewelBoxEventMaster? GetJewelBoxEventMaster(int eventNo) => EventInfo?.JewelBoxEvent?.Event.Master(eventNo);

    public static PBStampEventMaster? GetStampEvent(int eventNo) => EventInfo?.StampEvent?.Event.Master(eventNo);

    /// <summary>The card that players fill now; null for none.</summary>
    public static PBStampEventMaster? StampEvent => EventInfo?.StampEvent?.Event.FirstOrDefault();
}
