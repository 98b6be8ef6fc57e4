/*
 * Presents an item with picture, name, description and, above one, its count. OnShow resets close
 * button, event tag and count, so SetItem and the Hide methods must follow it to last.
 * TellOfLetter appends to the description and so belongs after SetItem.
 */
namespace Zorpa;

/// <summary>An item that the player got.</summary>
[Bundleable("Home_P_NewItem")]
public sealed partial class HomeNewItemPopup : BaseUI
{
    [Authored] private Image _itemImage = null!;
    [Authored] private Text? _itemCountText;
    [Authored] private Text _nameTxt = null!;
    [Authored] private Text _descTxt = null!;
    [Authored] private SceneObject? _newEventTag;

    private Action? _callback;

    /// <summary>A single item, without a number.</summary>
    public void SetItem(string itemId)
    {
        _itemImage.Sprite = QuentaResources.Thumbnail(itemId, 1);
        _nameTxt.Value = Localizator.ToLocalString($"#{itemId}_name");
        _descTxt.Value = Localizator.ToLocalString($"#{itemId}_desc");
    }

    public void SetItem(string itemId, int count)
    {
        // Sets name and description; its picture for a count of 1 is then updated for the real
        // count.
        SetItem(itemId);
        ThumbnailHelper.UpdateItemSprite(_itemImage, _itemCountText, itemId, count);
        // A count of 1 shows no number, 3 does.
        _itemCountText?.Object.IsActive = count > 1;
    }

    /// <summary>The player has yet to take it out of there.</summary>
    public void TellOfLetter() => _descTxt.Value += $"\n{Localizator.ToLocalString("#ui_challenge_gift_desc")}";

    public void HideNewEventTag() => _newEventTag?.IsActive = false;

    public void HideCloseButton() => _closeButton?.Object.IsActive = false;

    /// <summary>Called after the player closed it, this time only.</summary>
    public void SetCallBack(Action? callback) => _callback = callback;

    public override void OnClickOk() => OnClickClose();

    public override void OnClickClose()
    {
        // Taken out before closing, because OnClose clears the field. Invoked last, it finds the
        // popup closed and may set a new callback for the next showing.
        var callback = _callback;
        base.OnClickClose();
        callback?.Invoke();
    }

    protected override void OnShow()
    {
        _closeButton?.Object.IsActive = true;
        _newEventTag?.IsActive = true;
        _itemCountText?.Object.IsActive = false;
    }

    /// <summary>
    /// A popup closed by another way than OnClickClose drops its callback uncalled, so it can't
    /// fire for a later item.
    /// </summary>
    protected override void OnClose() => _callback = null;
}
