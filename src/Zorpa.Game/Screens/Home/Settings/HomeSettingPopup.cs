using PB.Auth;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Everything that can be set, and where to find help.</summary>
[Bundleable("Home_P_Setting")]
public sealed partial class HomeSettingPopup : BaseUI
{
    [Authored] private Toggle _supportTab = null!;
    [Authored] private HomeSettingAccount _account = null!;
    [Authored] private HomeSettingLanguage _languageDlg = null!;
    [Authored] private HomeSettingPurchaseInfo _purchaseInfo = null!;
    [Authored] private Text _uidText = null!;

    /// <summary>The switch for those whom the messenger can reach.</summary>
    [Authored] private SceneObject _vessaMessage = null!;

    // As they were when the popup opened: only what is different in the end is told.
    private bool _isPushEnable;
    private bool _isVessaMessageEnable;

    public override void OnBackKey() => OnClickBack();

    /// <summary>Closes a panel inside, or the popup itself.</summary>
    public void OnClickBack()
    {
        if (_languageDlg.IsActive) _languageDlg.OnClickClose();
        else if (_purchaseInfo.IsActive) _purchaseInfo.OnClickClose();
        else OnClickClose();
    }

    protected override void OnInit()
    {
        InitButtons();
        InitTests();
    }

    protected override void OnShow()
    {
        // Whatever closed the popup last time left them as they were.
        _languageDlg.Object.IsActive = _purchaseInfo.Object.IsActive = false;
        ShowCommunities();
        _uidText.Value = $"UID: {OstrelManager.UserKey}";
        ShowAccount(OstrelManager.SocialType);
        (_isPushEnable, _isVessaMessageEnable) = (Setting.PushEnable, ServerSetting.VessaNotiEnable);
        _supportTab.Object.Need<Button>().Click();
        ShowVersion();
        ShowTests();
    }

    protected override void OnClose()
    {
        if (ServerSetting.VessaNotiEnable != _isVessaMessageEnable)
            Server.Request<NoResponse>(ServerAPI.SERVERPUSH_SETTING, null, $"enable={ServerSetting.VessaNotiEnable}");
        if (Setting.PushEnable != _isPushEnable)
            ServiceManager.getInstance().getService<PushService>()?.setPushStatus(
                Setting.PushEnable ? PushStatus.PushStatusOn : PushStatus.PushStatusOff, null, true);
    }

    private void ShowAccount(AuthProvider provider)
    {
        _vessaMessage.IsActive = provider == AuthProvider.AuthProviderVESSA;
        _account.Show(provider);
    }

    private void ShowPurchases(PBUserBalanceResponse wallet)
    {
        if (!IsActive) return;
        _purchaseInfo.SetWalletInfo(wallet.PaidRuby, wallet.FreeRuby, wallet.PaidCoin, wallet.FreeCoin);
        _purchaseInfo.ShowUI();
    }
}
