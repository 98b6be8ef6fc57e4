using System.Numerics;
using PB.Item;

namespace Zorpa;

/// <summary>A present for a full heart.</summary>
[Bundleable("Home_HeartReward")]
public sealed partial class HomeHeartReward : BaseUI
{
    private const float POPUP_DELAY = 1.5f;

    /// <summary>How far above its place the trail ends.</summary>
    private const float TrailHeight = 14;

    [Authored] private Image _rewardImg = null!;
    [Authored] private Text _rewardCountTxt = null!;
    [Authored] private Text _rewardDescTxt = null!;
    [Authored] private BezierRectEffectMover _rewardTrail = null!;

    private Vector2 _trailPlace;

    /// <summary>Nobody can close it before it was seen.</summary>
    public void ShowReward(PBItemReward? reward)
    {
        if (reward is not null) Invalidate(reward);
        FlyRewardTrail();
        TownGates.Current.IsMissionBusy = true;
        DelayedAction(() => TownGates.Current.IsMissionBusy = false, POPUP_DELAY);
    }

    public override void OnClickClose()
    {
        if (!HomeCharacter.IsMissionBusy) UIManager.Close(this);
    }

    protected override void OnInit() => _trailPlace = _rewardTrail.Object.Area!.AnchoredPosition;

    /// <summary>Whoever closes it, the mission that brought it goes on.</summary>
    protected override void OnClose()
    {
        TownGates.Current.IsMissionBusy = HomeHeartButton.WaitRewardGet;
        HomeHeartButton.WaitRewardGet = false;
    }

    private void Invalidate(PBItemReward reward)
    {
        ThumbnailHelper.UpdateItemSprite(_rewardImg, _rewardCountTxt, reward.ItemId, reward.Count);
        if (MasterData.GetItem(reward.ItemId) is { } item)
            _rewardDescTxt.Value = Localizator.ToLocalString("#ui_resultpage_msg_reward", item.Name);
    }

    private void FlyRewardTrail()
    {
        SoundManager.PlaySfx("event_friends_reward");
        if (UIManager.GetUI<HomeHeartButton>() is not { } heart) return;
        // The last flight has left it elsewhere, and the box is as high as its words.
        Object.Area!.Rebuild();
        _rewardTrail.Object.Area!.AnchoredPosition = _trailPlace;
        var destination = _rewardTrail.Transform.ToWorld(new Vector3(0, TrailHeight, 0));
        _rewardTrail.Move(heart.GetHeartStartPosition() with { Z = destination.Z }, destination);
    }
}
