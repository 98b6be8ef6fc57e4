namespace Zorpa;

/// <summary>An item that the player got.</summary>
[Bundleable("Home_P_NewItem")]
public sealed partial class HomeNewItemPopup : BaseUI
{
    [Authored] private Image? _itemImage;
    [Authored] private Text? _itemCountText;
    [Authored] private Text? _nameTxt;
    [Authored] private Text? _descTxt;
    [Authored] private SceneObject? _newEventTag;

    private Action? _callback;

    /// <summary>One of it.</summary>
    public void SetItem(string itemId)
    {
        if (_itemImage.Exists()) _itemImage.Sprite = QuentaResources.Thumbnail(itemId, 1);
        if (_nameTxt.Exists()) _nameTxt.Value = Localizator.ToLocalString($"#{itemId}_name");
        if (_descTxt.Exists()) _descTxt.Value = Localizator.ToLocalString($"#{itemId}_desc");
    }

    public void SetItem(string itemId, int count)
    {
        SetItem(itemId);
        if (!_itemCountText.Exists()) return;
        _itemCountText.Value = $"X{count}";
        _itemCountText.Object.IsActive = count > 1;
    }

    public void HideNewEventTag()
    {
        if (_newEventTag.Exists()) _newEventTag.IsActive = false;
    }

    public void HideCloseButton()
    {
        if (_closeButton.Exists()) _closeButton.Object.IsActive = false;
    }

    /// <summary>Called after the player closed it, this time only.</summary>
    public void SetCallBack(Action? callback) => _callback = callback;

    public override void OnClickOk() => OnClickClose();

    public override void OnClickClose()
    {
        var callback = _callback;
        base.OnClickClose();
        callback?.Invoke();
    }

    protected override void OnShow()
    {
        if (_closeButton.Exists()) _closeButton.Object.IsActive = true;
        if (_newEventTag.Exists()) _newEventTag.IsActive = true;
        if (_itemCountText.Exists()) _itemCountText.Object.IsActive = false;
    }

    protected override void OnClose() => _callback = null;
}
