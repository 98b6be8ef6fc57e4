namespace Zorpa;

/// <summary>The gauge of the challenges is full, and this is in it.</summary>
[Bundleable("Home_P_ChallengeGetItem")]
public sealed partial class HomeChallengeRewardPopup : BaseUI
{
    [Authored] private Image _rewardIcon = null!;
    [Authored] private Text _rewardName = null!;
    [Authored] private Text _rewardCount = null!;

    public void SetReward(string itemId, int count)
    {
        _rewardName.Value = MasterData.GetItem(itemId)?.Name ?? "Data Missing";
        ThumbnailHelper.UpdateItemSprite(_rewardIcon, _rewardCount, itemId, count);
    }

    /// <summary>It comes by letter. When that fails, the player can try it again.</summary>
    public override void OnClickOk()
    {
        base.OnClickOk();
        StageManager.RequestExtraStageGaugeReward(OnSuccessGetGaugeReward, HomeButtons.TellRefusal);
    }

    private void OnSuccessGetGaugeReward()
    {
        UIManager.ShowUI<HomeChallengeRewardGauge>()?.SetHomeRewardGauge(StageManager.ExtraStageInfo?.UserGaugeCount ?? 0);
        UIManager.Close(this);
    }
}
