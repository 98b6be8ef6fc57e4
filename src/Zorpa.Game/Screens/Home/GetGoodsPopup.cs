/*
 * Shows one kind of goods with its amount: SetData hands picture and text to ThumbnailHelper,
 * while OnShow only plays the reward sound.
 */
namespace Zorpa;

/// <summary>Coins, rubies or other goods that the player earned.</summary>
[Bundleable("Home_P_GetGoods")]
public sealed partial class GetGoodsPopup : BaseUI
{
    [Authored] private Text _earnedGoodsText = null!;
    [Authored] private Image _goodsImage = null!;

    public void SetData(ItemType type, int count) =>
        ThumbnailHelper.UpdateGoodsSprite(_goodsImage, _earnedGoodsText, type, count);

    protected override void OnShow() => SoundManager.PlaySfx("event_popup_reward_coin");
}
