namespace Zorpa;

/// <summary>One present, its number, and what it is for.</summary>
[Bundleable("Ingame_ResultReward")]
public partial class StageClearRewardPopup : BaseUI
{
    [Authored] private Image _rewardImage = null!;
    [Authored] private Text _countText = null!;
    [Authored] private Text _descText = null!;
    [Authored] private Text _subDescText = null!;

    /// <summary>What grows with the words.</summary>
    [Authored] private Area _layoutRect = null!;

    /// <summary>Both texts are keys; the first can name the item. Without a text there is none to see.</summary>
    public void SetData(string itemId, int itemCount, string desc, string subDesc)
    {
        ThumbnailHelper.UpdateItemSprite(_rewardImage, _countText, itemId, itemCount);
        Show(_descText, desc, MasterData.GetItem(itemId)?.Name);
        Show(_subDescText, subDesc);
        _layoutRect.Rebuild();
    }

    /// <summary>The friend of the result would stand in front.</summary>
    protected override void OnShow()
    {
        if (UIManager.GetUI<StageClearPopup>() is not { } result) return;
        result.SetActiveCharacter(false);
        SoundManager.PlaySfx("event_special_reward");
    }

    protected override void OnClose() => UIManager.GetUI<StageClearPopup>()?.SetActiveCharacter(true);

    private static void Show(Text text, string key, string? itemName = null)
    {
        text.Object.IsActive = key != "";
        if (key == "") return;
        text.Value = itemName is null ? Localizator.ToLocalString(key) : Localizator.ToLocalString(key, itemName);
    }
}
