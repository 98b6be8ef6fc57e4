using System.Globalization;

namespace Zorpa;

/// <summary>Tells how much of something is still missing.</summary>
[Bundleable("home_notenough")]
public sealed partial class HomeKeyNotEnoughPopup : BaseUI
{
    /// <summary>Who asks.</summary>
    public enum CharacterType { Vinsa, Gacha }

    [Authored] private Image _itemImg = null!;
    [Authored] private Text _curCountTxt = null!;
    [Authored] private Text _reqCountTxt = null!;

    /// <summary>The first says nothing of any goods, the others where to find coins and rubies.</summary>
    [Authored] private List<SceneObject> _descTxts = [];

    /// <summary>The plate behind both counts.</summary>
    [Authored] private Area _boundsRect = null!;

    private string _itemId = "";
    private int _reqCount;
    private Action<bool>? _callback;

    /// <param name="callback">Hears whether the player wants to get more.</param>
    public void ShowPopup(CharacterType type, string itemId, int reqCount, Action<bool>? callback)
    {
        (_itemId, _reqCount, _callback) = (itemId, reqCount, callback);
        RenewUi();
    }

    /// <summary>It stays open: the shop comes over it.</summary>
    public override void OnClickOk()
    {
        base.OnClickOk();
        _callback?.Invoke(true);
    }

    public override void OnClickClose()
    {
        base.OnClickClose();
        _callback?.Invoke(false);
    }

    protected override void OnShow()
    {
        SoundManager.PlaySfx("mailbox_basic");
        UIManager.ShowUI<HomeTopBar>();
    }

    private void RenewUi()
    {
        if (MasterData.GetItem(_itemId) is { } item)
        {
            _itemImg.Sprite = QuentaResources.Thumbnail(item, 1);
            _curCountTxt.Value = AppDirector.Player!.GetGoodCount(_itemId).ToString(CultureInfo.InvariantCulture);
            _reqCountTxt.Value = _reqCount.ToString(CultureInfo.InvariantCulture);
            var shown = item.Type switch { ItemType.COIN => 1, ItemType.RUBY => 2, _ => -1 };
            for (var i = 0; i < _descTxts.Count; i++) _descTxts[i].IsActive = i == shown;
        }
        RenewBounds();
    }

    private void RenewBounds()
    {
        var (held, required) = (_curCountTxt.Object.Area!, _reqCountTxt.Object.Area!);
        held.Rebuild();
        required.Rebuild();
        var left = held.Transform.LocalPosition.X - held.Size.X;
        var right = required.Transform.LocalPosition.X + required.Size.X;
        _boundsRect.Transform.SetLocalPositionX((left + right) / 2);
        _boundsRect.Resize(_boundsRect.Size with { X = right - left });
    }
}
