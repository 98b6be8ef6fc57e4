/*
 * Draws one day of the attendance board and puts the mark on it. SetUIData has to come before
 * UpdateUI and before a tap, since both read the reward it stores. UpdateUI either settles the
 * mark at once or, for a present that arrives now, leaves it off until PlayGetMotion shows it
 * after a delay. Apart from that, a tap shows the item's name for a while.
 */
using PB.Event;

namespace Zorpa;

/// <summary>One day of an attendance event: what it brings, and whether the player was there.</summary>
[Bundleable("Home_P_AttendEventItem")]
public sealed class AttendRewardItem : BaseView
{
    /// <summary>By then the popup has come to rest.</summary>
    private const float SHOW_TODAY_ITEM_GET_MOTION_DELAY = 1.03f;

    private const float TipTime = 1;
    private const float TakenAlpha = 0.6f;

    [Authored] private Button _touch = null!;
    [Authored] private Text _dayText = null!;
    [Authored] private Group _rewardGroup = null!;
    [Authored] private Image _reward = null!;
    [Authored] private Text _rewardNameAndCount = null!;
    [Authored] private SceneObject _alreadyGetBG = null!;
    [Authored] private SceneObject _notyetBG = null!;
    [Authored] private SceneObject _isClearImage = null!;
    [Authored] private Animator _isClearImageAnimator = null!;
    [Authored] private SceneObject _itemInfo = null!;
    [Authored] private Text _itemName = null!;

    private PBAttendanceEventReward _rewardData = null!;
    private int _currentDay;
    private Routine? _tip;

    public void SetUIData(PBAttendanceEventReward reward, int currentDay) => (_rewardData, _currentDay) = (reward, currentDay);

    /// <param name="rewardChecked">Today's, and the player has it.</param>
    /// <param name="animationPlay">Its mark lands in a moment.</param>
    public void UpdateUI(bool rewardChecked, bool animationPlay)
    {
        _itemInfo.IsActive = false;
        _dayText.Value = Localizator.ToLocalString("#ui_daily_event_day", $"{_rewardData.Day}");
        ThumbnailHelper.UpdateItemSprite(_reward, _rewardNameAndCount, _rewardData.ItemId, _rewardData.ItemCount);
        // Today counts as reached, so its background already changes while its mark is still to
        // land.
        var isReached = _currentDay >= _rewardData.Day;
        (_alreadyGetBG.IsActive, _notyetBG.IsActive) = (isReached, !isReached);
        // If the current day is 3, days 1 and 2 have their mark at once and day 4 has none. Day 3
        // has it at once only when it is checked and no motion is to play; with the motion it
        // starts unmarked, and the next line brings the mark later.
        SetClearImageActive(_currentDay > _rewardData.Day || rewardChecked && !animationPlay);
        if (rewardChecked && animationPlay) Run(Util.Delay(PlayGetMotion, SHOW_TODAY_ITEM_GET_MOTION_DELAY));
    }

    /// <summary>What the player has fades behind its mark.</summary>
    public void SetClearImageActive(bool isActive)
    {
        _isClearImage.IsActive = isActive;
        _rewardGroup.Alpha = isActive ? TakenAlpha : 1;
    }

    /// <summary>Tells for a moment what it is.</summary>
    public void OnClickItem()
    {
        _itemName.Value = MasterData.GetItem(_rewardData.ItemId)?.Name ?? "Data Missing!";
        _itemInfo.IsActive = true;
        // Done after the name is set and the box is shown, so that the layout is worked out with
        // both.
        _itemInfo.Area!.Rebuild();
        // A second tap ends the earlier wait, which would otherwise hide the box before the new
        // TipTime is over.
        _tip?.Stop();
        _tip = Run(Util.Delay(() => _itemInfo.IsActive = false, TipTime));
    }

    protected override void OnInit() => _touch.Clicked += OnClickItem;

    private void PlayGetMotion()
    {
        // UpdateUI left the mark hidden and the present at full alpha, so both change here,
        // together with the sound and before the animation starts.
        SetClearImageActive(true);
        SoundManager.PlaySfx("event_attendance_reward");
        _isClearImageAnimator.Play("Appear");
    }
}
