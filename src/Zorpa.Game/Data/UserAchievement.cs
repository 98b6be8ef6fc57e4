using PB.Enum;
using PB.Event;
using PB.Home;
using PB.Stage;

namespace Zorpa;

/// <summary>How far the player has come in the events that go step by step.</summary>
public static partial class UserAchievement
{
    private static Progress Current => Host.Current.Service<Progress>();

    /// <summary>Achievement and stamp events.</summary>
    public static List<PBUserAchievementEvent> CurrentAchievementData => Current.Achievements;

    /// <summary>The same before the last stage that was won.</summary>
    public static List<PBUserAchievementEvent> PrevAchievementData => Current.AchievementsBefore;

    public static List<PBUserAchievementEvent> GoStopEventList => Current.GoStops;

    public static List<PBUserAchievementEvent> JewelBoxEventList => Current.JewelBoxes;

    /// <summary>What the server told about events that aren't known yet, the latest record of each.</summary>
    private static List<PBUserAchievementEvent> HeldBack => Current.HeldBack;

    public static void SetUserEventData(PBHomeResponse reply) => SetUserAchievementData(reply.UserAchievementEvent);

    /// <summary>Begins anew with these records. Those of unknown events are dropped.</summary>
    public static void SetUserAchievementData(IEnumerable<PBUserAchievementEvent> records)
    {
        CurrentAchievementData.Clear();
        GoStopEventList.Clear();
        JewelBoxEventList.Clear();
        foreach (var record in records)
        {
            var no = record.EventNo;
            if (EventManager.GetAchievementEventMaster(no) is not null || EventManager.GetStampEvent(no) is not null)
                CurrentAchievementData.Add(record);
            if (EventManager.GetGoStopEventMaster(no) is not null) GoStopEventList.Add(record);
            if (EventManager.GetJewelBoxEventMaster(no) is not null) JewelBoxEventList.Add(record);
        }
    }

    /// <summary>A stage was won.</summary>
    public static void UpdateUserAchievement(PBGameEndResponse reply) => UpdateClearAchievement(reply.Achievement);

    public static void UpdateClearAchievement(IEnumerable<PBUserAchievementEvent>? records)
    {
        if (records is null) return;
        PreserveAchievementData();
        foreach (var record in records)
            if (!Update(record)) UpdateDumpAchievementData(record);
    }

    public static void PreserveAchievementData()
    {
        PrevAchievementData.Clear();
        PrevAchievementData.AddRange(CurrentAchievementData.Select(record => record.Clone()));
    }

    public static void UpdatedAchievementList(PBUserAchievementEvent record) => Merge(CurrentAchievementData, record);

    public static void UpdatedJewelBoxList(PBUserAchievementEvent record) => Merge(JewelBoxEventList, record);

    /// <summary>No steps at all mean that the ladder begins anew.</summary>
    public static void UpdatedGoStopList(PBUserAchievementEvent record)
    {
        if (record.UserAchievement.Count == 0) GetUserGoStopAchievementByEventNo(record.EventNo)?.UserAchievement.Clear();
        Merge(GoStopEventList, record);
    }

    /// <summary>Holds a record back until its event is known.</summary>
    public static void UpdateDumpAchievementData(PBUserAchievementEvent record)
    {
        HeldBack.RemoveAll(held => held.EventNo == record.EventNo);
        HeldBack.Add(record);
    }

    /// <summary>New content came: takes over what was held back for it.</summary>
    public static void CheckDumpData() => HeldBack.RemoveAll(Update);

    /// <summary>The player fell off the ladder.</summary>
    public static void ClearAllGoStopUserContent()
    {
        if (GoStopInformation.CurrentGoStopEvent?.EventMaster is { } master)
            GetUserGoStopAchievementByEventNo(master.EventNo)?.UserAchievement.Clear();
    }

    /// <summary><see cref="PBContentType.GameConfigContent"/> for an event that isn't known, or has no steps.</summary>
    public static PBContentType GetContentType(int eventNo) =>
        EventManager.EventInfo?.KindOf(eventNo) ?? PBContentType.GameConfigContent;

    /// <summary>False when its event isn't known.</summary>
    private static bool Update(PBUserAchievementEvent record)
    {
        switch (GetContentType(record.EventNo))
        {
            case PBContentType.AchievementEventContent or PBContentType.StampEventContent: UpdatedAchievementList(record); break;
            case PBContentType.JewelBoxEventContent: UpdatedJewelBoxList(record); break;
            case PBContentType.GostopEventContent: UpdatedGoStopList(record); break;
            default: return false;
        }
        return true;
    }

    /// <summary>Step by step; those that the update doesn't mention stay.</summary>
    private static void Merge(List<PBUserAchievementEvent> records, PBUserAchievementEvent update)
    {
        if (records.Record(update.EventNo) is not { } record)
        {
            records.Add(update);
            return;
        }
        foreach (var step in update.UserAchievement.ToArray())
        {
            if (record.UserAchievement.Step(step.Seq) is { } old) record.UserAchievement.Remove(old);
            record.UserAchievement.Add(step);
        }
    }

    private sealed class Progress
    {
        public List<PBUserAchievementEvent> Achievements { get; } = [];
        public List<PBUserAchievementEvent> AchievementsBefore { get; } = [];
        public List<PBUserAchievementEvent> GoStops { get; } = [];
        public List<PBUserAchievementEvent> JewelBoxes { get; } = [];
        public List<PBUserAchievementEvent> HeldBack { get; } = [];
    }
}
