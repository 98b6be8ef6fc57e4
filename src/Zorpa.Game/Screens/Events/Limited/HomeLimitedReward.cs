using PB.Enum;
using PB.Event;

namespace Zorpa;

/// <summary>Stages with a present each, and a grand one for all of them, of which there are only so many for everybody.</summary>
[Bundleable("Home_LimitedRewardEvent")]
public sealed partial class HomeLimitedReward : EventStagesScreen
{
    [Authored] private Image _background = null!;
    [Authored] private Text _timeText = null!;
    [Authored] private SceneObject _itemPivot = null!;
    [Authored] private Button _questionMark = null!;

    private PBLimitRewardEventMaster _data = null!;

    /// <summary>The stage that was won last; null when it is none of these.</summary>
    private HomeLimitedRewardItem? _previousPlayedStageInfo;

    public int EventNo => _data.EventMaster.EventNo;

    /// <summary>Null while the server hasn't told how the player stands.</summary>
    private PBUserLimitRewardEvent? UserEventData => EventManager.GetUserLimitedRewardEventData(EventNo);

    public void SetData(PBLimitRewardEventMaster master)
    {
        _data = master;
        Run(EventPictures.LimitedReward.Show(_background, EventManager.GetLimitRewardImageUrl(master)));
        ShowEvent();
        Run(ShowWin());
    }

    public void OnClickStage(PBEventStageInfo stage, bool isCleared)
    {
        if (IsPlayingCinematic || UIManager.CheckHomeButton()) return;
        UIManager.HomeButtonClicked();
        SoundManager.PlayButtonGlobalDefault();
        if (isCleared) Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_event_msg_alreadyclear"));
        else WayToStage.Open(PBStageType.Limit, stage.StageNo, EventNo);
    }

    protected override void OnInit()
    {
        SetHolder(_itemPivot);
        _questionMark.Clicked += OnClickQuestionMark;
    }

    protected override void OnPopUI()
    {
        OnShow();
        ShowEvent();
    }

    private void OnClickQuestionMark()
    {
        SoundManager.PlayButtonGlobalDefault();
        UIManager.ShowUI<EventHowToPlayPopup>()?.SetData(_data);
    }

    private void ShowEvent()
    {
        CountDown(_data.EventMaster, _timeText);
        ShowStages();
        ShowPrize();
    }

    /// <summary>A win that the player hasn't seen here yet comes a moment later.</summary>
    private void ShowStages()
    {
        CollectAll();
        var last = StageManager.GetPreviousStageType() == PBStageType.Limit ? StageManager.GetPreviousStageNum() : 0;
        _previousPlayedStageInfo = null;
        foreach (var stage in _data.EventStageInfo)
        {
            var (item, isLast) = (GetContentItem<HomeLimitedRewardItem>()!, stage.StageNo == last);
            item.UpdateItem(stage, UserEventData?.StageNo.Contains(stage.StageNo) == true && !(isLast && NeedStageRewardCinematicPlay));
            if (isLast) _previousPlayedStageInfo = item;
        }
    }
}
