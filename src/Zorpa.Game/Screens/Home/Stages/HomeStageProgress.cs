using PB.Content;
using PB.Enum;

namespace Zorpa;

/// <summary>The map of an episode: which of its stages are won, which one comes next, and what waits at the end.</summary>
[Bundleable("Home_P_StageProgress")]
public sealed partial class HomeStageProgress : BaseUI
{
    /// <summary>So long the map takes to roll up.</summary>
    private const float DisappearTime = 0.4f;

    [Authored] private Text _title = null!;
    [Authored] private Image _finalRewardIcon = null!;
    [Authored] private Text _finalRewardDesc = null!;

    /// <summary>Catches all fingers beside the map.</summary>
    [Authored] private SceneObject? _touchObject;

    /// <summary>Along the way.</summary>
    private List<HomeStageProgressItem> _itemList = [];

    public override void OnClickClose()
    {
        if (ClosesByItself) return;
        PlayAnimation("Disappear2");
        _touchObject?.IsActive = false;
        CloseAfter(DisappearTime);
        SoundManager.PlayButtonCancelDefault();
    }

    /// <summary>Below the map lies the popup of the stage that comes next.</summary>
    protected override void OnInit()
    {
        _itemList = Object.FindAll<HomeStageProgressItem>();
        foreach (var item in _itemList) item.Chosen += OnClickClose;
    }

    protected override void OnShow()
    {
        UpdateView();
        PlayAnimation("Appear2");
        _touchObject?.IsActive = true;
        if (MasterData.GetEpisode(PBStageMaster.EpisodeOf(StageManager.GetStageNum()), PBStageType.Main) is { } episode)
            _title.Value = Localizator.ToLocalString($"#{episode.EpisodeKey}_name");
        SoundManager.PlaySfx("ui_popup_map");
    }

    private void UpdateView()
    {
        var (next, no) = (StageManager.GetNextMainStageNo(), StageManager.GetEpisodeNo());
        foreach (var item in _itemList) item.Object.IsActive = false;
        foreach (var (item, stage) in _itemList.Zip(EventManager.GetStageMasterListByEpisodeNum(no)))
        {
            item.Object.IsActive = true;
            item.UpdateView(stage, (StageProgressState)(stage.StageNo.CompareTo(next) + 1));
        }
        if (MasterData.GetEpisode(no) is not { } episode) return;
        _finalRewardIcon.Sprite = QuentaResources.Thumbnail(episode.RewardId, episode.RewardCount);
        _finalRewardDesc.Value = $"X{episode.RewardCount}";
    }
}
