using PB.Enum;
using PB.Event;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>As many as run in a month.</summary>
    private const int MostRecordsKept = 8;

    /// <summary>The event of its kind that the player can take part in now.</summary>
    public T? Running<T>(Recurring<T> events) where T : class => Home.MaxStageNo >= events.FirstStage ? events.On(Today) : null;

    public bool HasTaken(int announcementNo) => Account.PresentsTaken.Contains(announcementNo);

    /// <summary>What comes with an announcement lies in the letter box then.</summary>
    public void TakePresent(int announcementNo)
    {
        if (HasTaken(announcementNo)) return;
        var present = Announcements.PresentOf(this, announcementNo)
            ?? throw new Refusal(ErrorCode.EventOver, $"Announcement {announcementNo} brings nothing.");
        Account.PresentsTaken.Add(announcementNo);
        Send(PBLetterType.PopupEvent, present.ItemId, present.ItemCount);
    }

    /// <summary>The garden greets the player today, or has done so.</summary>
    public bool IsGreeted => Running(Attendance.All) is { } month
        && (Account.AttendedDay == Today.DayNumber || DaysIn(month) is not { } record || record.UserEventDay < month.EventDayMax);

    /// <summary>Counts today, once, and leaves its present in the letter box.</summary>
    public void Attend()
    {
        var records = Account.Contents.UserAttendanceEvent;
        foreach (var earlier in records) earlier.RewardChecked = false;
        if (Account.AttendedDay == Today.DayNumber || Running(Attendance.All) is not { } month) return;
        if (DaysIn(month) is not { } record)
        {
            // The month before stays: a clock that was ahead for a day must not begin this one anew.
            if (records.Count > 1) records.RemoveAt(0);
            records.Add(record = new PBUserAttendanceEvent { EventNo = month.EventMaster.EventNo });
        }
        if (record.UserEventDay >= month.EventDayMax) return;
        (Account.AttendedDay, record.RewardChecked) = (Today.DayNumber, true);
        var present = month.RewardList[record.UserEventDay++];
        Send(PBLetterType.AttendanceEvent, present.ItemId, present.ItemCount);
    }

    private PBUserAttendanceEvent? DaysIn(PBAttendanceEventMaster month) =>
        Account.Contents.UserAttendanceEvent.Record(month.EventMaster.EventNo);

    /// <summary>Whatever was reached in an event and not taken comes by letter when the event is over. Nobody has to be quick.</summary>
    private void SettleEvents()
    {
        var over = Home.UserAchievementEvent.Where(IsOver).ToList();
        // The latest ones stay: a clock that was ahead for a day must not begin an event anew.
        if (over.Count > MostRecordsKept) Home.UserAchievementEvent.Remove(over[0]);
        foreach (var record in over)
        {
            if (StampCards.All.Find(record.EventNo) is { } card)
            {
                SendRewards(PBLetterType.AchievementEvent, card.AchievementEvent, record);
                if (card.CanBeHandedIn(record)) HandIn(card, record);
            }
            else if (Achievements.All.Find(record.EventNo) is { } feats) SendRewards(PBLetterType.AchievementEvent, feats.AchievementEvent, record);
            else if (JewelBoxes.All.Find(record.EventNo) is { } boxes) SendRewards(PBLetterType.JewelBoxEvent, boxes.JewelBoxEvent, record);
            else if (OldOak.All.Find(record.EventNo) is { } ladder) TakePot(ladder, record);
        }
    }

    /// <summary>A ladder ends with the stage in which the player is on it.</summary>
    private bool IsOver(PBUserAchievementEvent record) =>
        record.EventNo != Account.Round?.EventNo && !(HeaderOf(record.EventNo)?.EndDate.ToDateTimeOffset() > Time);

    private static PBEventMaster? HeaderOf(int eventNo) =>
        StampCards.All.Find(eventNo)?.EventMaster ?? Achievements.All.Find(eventNo)?.EventMaster
        ?? JewelBoxes.All.Find(eventNo)?.EventMaster ?? OldOak.All.Find(eventNo)?.EventMaster;

    private void SendRewards(PBLetterType letter, IEnumerable<IFeat> feats, PBUserAchievementEvent record)
    {
        foreach (var feat in feats.Waiting(record))
        {
            record.UserAchievement.Step(feat.Seq)!.Rewarded = true;
            Send(letter, feat.ItemId, feat.ItemCount);
        }
    }
}
