/*
 * Fills one row of the feats list from its Data and lets a tap claim the prize. UpdateItem draws
 * the whole row from the feat and the player's progress, so a change to either shows only when it
 * runs again. A tap sends the claim, and the reply marks the progress as rewarded, takes the prize
 * and has the list update its items.
 */
using PB.Event;

namespace Zorpa;

/// <summary>A feat: how far it has come, and what there is for it. A tap on one that is done fetches that.</summary>
[Bundleable("Achievement_ListItem")]
public sealed class AchievementListItem : ScrollListItem<AchievementListData>
{
    private const float TakenAlpha = 0.5f;

    [Authored] private Text _achievementName = null!;
    [Authored] private Text _goalText = null!;
    [Authored] private Text _currentText = null!;
    [Authored] private Group _item = null!;
    [Authored] private Image _itemImage = null!;
    [Authored] private Text _itemCount = null!;
    [Authored] private Text _itemId = null!;
    [Authored] private SceneObject _take = null!;
    [Authored] private SceneObject _taken = null!;

    public override void UpdateItem()
    {
        var (feat, progress) = (Data.SubMasterData, Data.UserData);
        _achievementName.Value = feat.Title();
        (_currentText.Value, _goalText.Value) = (feat.Count(progress), $"{feat.Goal}");
        ThumbnailHelper.UpdateItemSprite(_itemImage, _itemCount, feat.ItemId, feat.ItemCount);
        _itemId.Value = MasterData.GetItem(feat.ItemId)?.Name ?? "";
        // Progress is null until the player has done something for the feat; the pattern is then
        // false and the row keeps its full alpha.
        var isTaken = progress is { Rewarded: true };
        (_take.IsActive, _taken.IsActive) = (feat.CanBeRewarded(progress), isTaken);
        _item.Alpha = isTaken ? TakenAlpha : 1;
    }

    protected override void OnClick()
    {
        // Held here so that the reply marks the feat that was tapped, even if Data has been set to
        // another by then.
        var data = Data;
        // The same test lights _take in UpdateItem; where it fails, a tap makes no sound and sends
        // nothing.
        if (!data.SubMasterData.CanBeRewarded(data.UserData)) return;
        SoundManager.PlayButtonGlobalDefault();
        EventReward.Request<AchievementListPopup>(
            ServerAPI.REWARD_ACHIEVEMENT(data.MainMasterData.EventMaster.EventNo, data.SubMasterData.Seq), reply =>
            {
                // Has to come before UpdateAllItems, because UpdateItem reads Rewarded to choose
                // the taken look.
                data.UserData?.Rewarded = true;
                EventReward.Take(reply);
                List.UpdateAllItems();
            });
    }
}
