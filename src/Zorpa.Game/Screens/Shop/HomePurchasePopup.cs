/*
 * Shows a price with the icon of its currency and passes the player's answer on. It takes no
 * payment itself: SetData stores two callbacks, and OnClickOk or OnClickClose later runs the
 * matching one, if there is one.
 */
namespace Zorpa;

/// <summary>Asks whether the player wants to pay a price in coins or rubies.</summary>
[Bundleable("Home_P_Purchase")]
public sealed partial class HomePurchasePopup : BaseUI
{
    [Authored] private Image _priceIcon = null!;
    [Authored] private Text _priceText = null!;
    [Authored] private Text _description = null!;
    [Authored] private Text _confirm = null!;

    private Action? _okCallback;
    private Action? _cancelCallback;

    /// <summary>To be called once the popup is open.</summary>
    public void SetData(SellType sellType, int price, Action? okCallback, Action? cancelCallback, string desc, string confirm)
    {
        (_okCallback, _cancelCallback) = (okCallback, cancelCallback);
        _priceIcon.Sprite = QuentaResources.GoodsThumbnail(sellType);
        // The format groups thousands and prints no leading zeros: 15 stays 15, 12000 becomes
        // 12,000, and 0 gives an empty text.
        _priceText.Value = StringHelper.Format("{0:##,###}", price);
        _description.Value = Localizator.ToLocalString(desc);
        _confirm.Value = Localizator.ToLocalString(confirm);
    }

    public override void OnClickOk()
    {
        base.OnClickOk();
        _okCallback?.Invoke();
        UIManager.Close(this);
    }

    public override void OnClickClose()
    {
        base.OnClickClose();
        _cancelCallback?.Invoke();
    }
}
