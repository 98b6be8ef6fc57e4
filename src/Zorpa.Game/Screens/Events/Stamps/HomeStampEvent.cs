/*
 * Runs the screen of the stamp card. OnShow takes the current stamp event from EventManager, fills
 * in the header and makes one view per stamp, choosing its kind by whether the stamp brings an
 * item. Views with an item are also kept in _rewardItemList, through which one of them can lock
 * and release all the others while its present is shown. OnClickOk asks the server for the grand
 * prize, and the record and buttons change only when the reply brings one.
 */
using PB.Enum;
using PB.Event;

namespace Zorpa;

/// <summary>A card that fills with stamps. Some bring something by themselves, and the full card is handed in for the grand prize.</summary>
[Bundleable("Home_P_StampEvent")]
public sealed partial class HomeStampEvent : BaseViewController
{
    [Authored] private Text _titleText = null!;
    [Authored] private Text _periodText = null!;
    [Authored] private Image _stampBg = null!;
    [Authored] private SceneObject _rewardItemHolder = null!;
    [Authored] private SceneObject _enabledOkButton = null!;
    [Authored] private SceneObject _disabledOkButton = null!;
    [Authored] private SceneObject _posted = null!;

    private readonly List<HomeStampEventAchievementReward> _rewardItemList = [];
    private int _eventNo;

    /// <summary>Until the player has seen one present, no other is taken.</summary>
    public void RewardButtonLock() => _rewardItemList.ForEach(item => item.Lock());

    public void RewardButtonRelease() => _rewardItemList.ForEach(item => item.Release());

    /// <summary>Hands in the full card. The prize lies in the letter box then.</summary>
    public override void OnClickOk()
    {
        base.OnClickOk();
        // Copied because the reply comes later: it must change the record of the event that was
        // asked for, whatever _eventNo holds by then.
        var eventNo = _eventNo;
        EventReward.Request<HomeStampEvent>(ServerAPI.StampAccept(eventNo), reply =>
        {
            // A reply without a prize leaves the record and the buttons as they were.
            if (reply.AllClearReward is []) return;
            // The local record is brought up to date too, so that the card still shows as posted
            // the next time it is opened.
            if (UserAchievement.GetUserAchievementByEventNo(eventNo) is { } record)
                (record.AllClearRewarded, record.UserStatus) = (true, PBUserAchievementStatus.AllClear);
            (_enabledOkButton.IsActive, _posted.IsActive) = (false, true);
            EventReward.Show(reply.AllClearReward, reply.IsReceivedLetter);
        });
    }

    protected override void OnInit() => SetHolder(_rewardItemHolder);

    protected override void OnShow()
    {
        // Without a stamp event, or with one that lacks its header, nothing is updated.
        if (EventManager.StampEvent is not { EventMaster: { } header } card) return;
        // Set before UpdateReward, which finds the player's record by it and hands it to every
        // stamp.
        _eventNo = header.EventNo;
        UpdateUI(header);
        UpdateReward(card);
    }

    private void UpdateUI(PBEventMaster header)
    {
        Run(ImageLoader.UpdateImage(_stampBg, header.ImageUrl(Setting.Language)));
        _titleText.Value = Localizator.ToLocalString(header.Title);
        // Converted to Korean time before being split up, so the day shown can be one later than
        // in UTC.
        var (start, end) = (TimeManager.ToKST(header.StartDate), TimeManager.ToKST(header.EndDate));
        _periodText.Value = Localizator.ToLocalString("#ui_event_period",
            $"{start.Month:00}", $"{start.Day:00}", $"{end.Month:00}", $"{end.Day:00}", $"{end.Hour:00}", $"{end.Minute:00}");
    }

    private void UpdateReward(PBStampEventMaster card)
    {
        // Views and list are cleared together, or locking would still reach views of the previous
        // build.
        CollectAll();
        _rewardItemList.Clear();
        foreach (var stamp in card.AchievementEvent)
        {
            if (stamp.ItemId == "") GetContentItem<HomeStampEventAchievement>()?.UpdateView(_eventNo, stamp);
            else if (GetContentItem<HomeStampEventAchievementReward>() is { } item)
            {
                // A view may come back still locked, if the card was closed before the delayed
                // release could run.
                item.Release();
                item.UpdateView(_eventNo, stamp);
                _rewardItemList.Add(item);
            }
        }
        // The two buttons follow separate tests and are not opposites: a complete card that can't
        // be handed in shows neither. The record can be null, and then the card doesn't count as
        // posted.
        var record = UserAchievement.GetUserAchievementByEventNo(_eventNo);
        (_enabledOkButton.IsActive, _disabledOkButton.IsActive) = (card.CanBeHandedIn(record), !card.IsComplete(record));
        _posted.IsActive = record is { UserStatus: PBUserAchievementStatus.AllClear };
    }
}
