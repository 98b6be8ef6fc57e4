using PB.Item;

namespace Zorpa;

/// <summary>Sells an item that the player has run out of, in the middle of a stage.</summary>
[Bundleable("Home_P_BuyItem")]
public partial class HomeBuyItemPopup : BaseUI
{
    /// <summary>Of the panel, with a description of two lines; and of those.</summary>
    private const float DEFAULT_HEIGHT = 464, DEFAULT_TEXT_SIZE = 75.5f;

    [Authored] private Text _nameText = null!;
    [Authored] private Text _descText = null!;
    [Authored] private Area _background = null!;
    [Authored] private HomeBuyItemSlot _itemSlot = null!;

    public void SetItem(PBIngameProductInfo product)
    {
        _nameText.Value = Localizator.ToLocalString($"#{product.ItemId}_name");
        _descText.Value = Localizator.ToLocalString($"#{product.ItemId}_desc");
        _itemSlot.SetSlot(product, this);
        var height = DEFAULT_HEIGHT + _descText.PreferredHeight - DEFAULT_TEXT_SIZE;
        if (height > DEFAULT_HEIGHT) _background.Resize(_background.Size with { Y = height });
        UIManager.ShowUI<HomeTopBar>();
    }

    protected override void OnShow()
    {
        if (Game.HasInstance()) Game.Cycle.GamePause();
    }

    protected override void OnClose()
    {
        UIManager.CloseUI<HomeTopBar>();
        if (Game.HasInstance()) Game.Cycle.GameResume();
    }
}
