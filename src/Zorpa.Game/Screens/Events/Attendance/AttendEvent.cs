/*
 * Lays out the presents of an attendance event in two rows, one item for each day, and names
 * today's present when the player confirms. OnShowEvent takes the next event from a queue and lets
 * today's mark land, while ShowFromDeepLink and OnShow draw the board without that motion. All
 * three lead to ShowEvent, which keeps the event for a later OnShow and passes its rewards to
 * ShowRewards. There today's reward is noted for OnClickOk. OnShow closes HomeTopBar, and OnClose
 * brings it back.
 */
using PB.Event;

namespace Zorpa;

/// <summary>A present for each day on which the player comes. The server has put today's into the letter box already.</summary>
[Bundleable("Home_P_AttendEvent")]
public sealed partial class AttendEvent : BaseViewController
{
    [Authored] private Image _popupBg = null!;
    [Authored] private Text _eventTitle = null!;
    [Authored] private Text _eventText = null!;
    [Authored] private Text _eventDay = null!;
    [Authored] private SceneObject _rewardListUpper = null!;
    [Authored] private SceneObject _rewardListLower = null!;
    [Authored] private Area _contentsRect = null!;

    /// <summary>What ends this early in the morning, players still count to the day before.</summary>
    private static readonly TimeSpan Night = TimeSpan.FromHours(5);

    /// <summary>Null before anything was shown, and without an event.</summary>
    private AttendEventInfo? _eventInfo;

    private PBAttendanceEventReward? _todayReward;

    /// <summary>For whoever only wants to look.</summary>
    public void ShowFromDeepLink() => ShowEvent(EventManager.GetFirstAttendEvent(), isNewDay: false);

    /// <summary>A new day: its mark lands before the player's eyes.</summary>
    public override void OnShowEvent()
    {
        // Added before the queue is asked, so that it is already in place when an empty queue
        // closes the board at once.
        OnCloseUICallback += UIManager.CloseEventPopup;
        if (EventManager.DequeueAttendanceEventInfo() is { } next) ShowEvent(next, isNewDay: true);
        else UIManager.Close(this);
    }

    /// <summary>
    /// With a present for today the board stays until the message calls Leave; with none, or with
    /// an item that master data doesn't know, it closes directly.
    /// </summary>
    public override void OnClickOk()
    {
        base.OnClickOk();
        if (_todayReward is { } today && MasterData.GetItem(today.ItemId) is { } item)
            Dialogue.Show<BaseDialogue>(Dialogue.Message(Localizator.ToLocalString("#warning_daily_event_get", item.Name)), Leave);
        else Leave();
    }

    protected override void OnShow()
    {
        UIManager.CloseUI<HomeTopBar>();
        // Before the first event _eventInfo is null, and ShowEvent then only clears the board;
        // later this draws the last event again.
        ShowEvent(_eventInfo, isNewDay: false);
    }

    protected override void OnClose()
    {
        base.OnClose();
        UIManager.ShowUI<HomeTopBar>();
    }

    private void Leave() => UIManager.Close(this);

    private void ShowEvent(AttendEventInfo? info, bool isNewDay)
    {
        _eventInfo = info;
        CollectAll();
        // Reset before the return below, so that OK doesn't name a present from an event shown
        // earlier.
        _todayReward = null;
        if (info?.EventInfo is not { EventMaster: { } header } master) return;
        _eventTitle.Value = Localizator.ToLocalString(header.Title);
        _eventText.Value = Localizator.ToLocalString(header.Desc);
        // An end at 04:59 on 8 May in KST is shown as 7 May, one at 05:00 as 8 May. The start is
        // shown as it is.
        _eventDay.Value = $"{TimeManager.ToKST(header.StartDate):yyyy.M.d} ~ {TimeManager.ToKST(header.EndDate) - Night:yyyy.M.d}";
        Run(EventPictures.Attendance.Show(_popupBg, EventManager.GetAttendanceImageUrl(master)));
        ShowRewards(master.RewardList, info.CurrentUserDay, isNewDay);
    }

    private void ShowRewards(IReadOnlyList<PBAttendanceEventReward> rewards, int currentDay, bool isNewDay)
    {
        // Five are split into 3 and 2, six into 3 and 3, seven into 4 and 3; up to four stay in
        // the upper row.
        var upperCount = rewards.Count is 5 or 6 ? 3 : 4;
        foreach (var (place, reward) in rewards.Index())
        {
            var isToday = reward.Day == currentDay;
            // Noted before an item is asked for, so that OK can name today's present even if no
            // item is to be had and the method returns.
            if (isToday) _todayReward = reward;
            if (GetContentItem<AttendRewardItem>() is not { } item) return;
            item.Object.SetParent(place < upperCount ? _rewardListUpper : _rewardListLower, keepWorld: false);
            item.SetUIData(reward, currentDay);
            // Only today's item is told that it is checked; earlier days get their mark in
            // UpdateUI by comparing their day with currentDay.
            item.UpdateUI(rewardChecked: isToday, animationPlay: isNewDay);
        }
        _rewardListLower.IsActive = rewards.Count > upperCount;
        _contentsRect.Rebuild();
    }
}
