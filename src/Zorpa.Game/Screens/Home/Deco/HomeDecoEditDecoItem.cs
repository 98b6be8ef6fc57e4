/*
 * Draws one decoration of the editor's list and passes a touch on to HomeDecoEdit. UpdateView
 * tells three states apart by the player's inventory: no entry means for sale, an entry with
 * Status false lies in store, and one with Status true stands in the town. A change of selection
 * goes through UpdateSelection alone and leaves the rest as drawn.
 */
using System.Globalization;

namespace Zorpa;

/// <summary>A decoration to buy, in store, or standing in the town.</summary>
public class HomeDecoEditDecoItem : LayoutElementData<DecoData>
{
    [Authored] private SceneObject _purchaseFrame = null!;
    [Authored] private List<SceneObject> _havingFrame = [];
    [Authored] private List<SceneObject> _placedFrame = [];
    [Authored] private SceneObject _eventMark = null!;
    [Authored] private SceneObject _selectSprite = null!;
    [Authored] private SceneObject? _heartObject;
    [Authored] private Image _thumbnail = null!;
    [Authored] private Image _sellTypeImage = null!;
    [Authored] private Text _name = null!;
    [Authored] private Text _price = null!;

    protected override void UpdateView()
    {
        var owned = AppDirector.Player!.Inventory.GetDeco(Data.Id);
        _purchaseFrame.IsActive = owned is null;
        // A decoration that isn't owned is null and matches neither pattern, so the parts of both
        // states go dark and only the purchase frame is left.
        foreach (var part in _havingFrame) part.IsActive = owned is { Status: false };
        foreach (var part in _placedFrame) part.IsActive = owned is { Status: true };
        // Items without a heart skip this. The heart also shows on a decoration that isn't owned,
        // as null doesn't match the pattern; only an owned and closed one hides it.
        _heartObject?.IsActive = owned is not { Closed: true };
        _eventMark.IsActive = Data.Tag == 1;
        _thumbnail.Sprite = QuentaResources.Thumbnail(Data.Id, 1);
        _sellTypeImage.Sprite = QuentaResources.GoodsThumbnail(Data.SellType);
        _name.Value = Data.Name;
        _price.Value = Data.SellPrice.ToString("#,##0", CultureInfo.CurrentCulture);
        UpdateSelection();
    }

    protected internal override void UpdateSelection() => _selectSprite.IsActive = Selected;

    /// <summary>Each one sounds like itself.</summary>
    protected override void OnClick()
    {
        SoundManager.PlaySfx(Data.Id);
        Choose();
    }

    /// <summary>
    /// Apart from OnClick, so that a derived item can choose without the sound. Does nothing when
    /// the editor isn't found.
    /// </summary>
    protected void Choose() => UIManager.GetUI<HomeDecoEdit>()?.OnSelectDecoListItem(Data.Id);
}
