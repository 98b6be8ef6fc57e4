/*
 * Wires the popup's buttons to what they open: help and legal pages, the wallet, the login screen,
 * the language panel. InitButtons runs once from OnInit and also hooks the update and community
 * buttons. Most handlers hand over at once; only the wallet needs an answer from the server before
 * anything is shown.
 */
using PB.Auth;
using Zorpa.Sdk;

namespace Zorpa;

// Where the buttons lead.
public sealed partial class HomeSettingPopup
{
    private const string HelpPage = "ZORPA_help";

    [Authored] private Button _help = null!;
    [Authored] private Button _gameRules = null!;
    [Authored] private Button _terms = null!;
    [Authored] private Button _purchases = null!;
    [Authored] private Button _resourceCheck = null!;
    [Authored] private Button _uid = null!;
    [Authored] private Button _language = null!;

    public void OnClickHelp() => ServiceManager.getInstance().getService<WUQNoticeService>()?.showBoard(
        WUQNoticeServiceBoardCategory.WUQNoticeBoardHelp, HelpPage, Localizator.ToLocalString("#ui_option_title_board_customer"));

    public void OnClickGameRules() => QuentaSKARN.Trigger(QuentaSKARN.Placement.GameGuide);

    public void OnClickTerms() => QuentaSKARN.Trigger(QuentaSKARN.Placement.Terms);

    /// <summary>
    /// The answer arrives later in ShowPurchases, which drops it if the popup is no longer active.
    /// </summary>
    public void OnClickPurchaseInfo() => Server.Request<PBUserBalanceResponse>(ServerAPI.WALLET_CHECK, ShowPurchases);

    /// <summary>The title looks through everything that was downloaded.</summary>
    public void OnClickResourceCheck() => Dialogue.Show<BaseDialogue>(Dialogue.Message("#ui_resource_button"), AppDirector.GotoLogin);

    public void OnClickUID()
    {
        // Copies the label as it is shown, so the "UID: " in front goes along with the key.
        Host.Clipboard.Text = _uidText.Value;
        UIManager.ShowUI<HomeUIMessage>()?.SetText("#ui_uid_copied");
    }

    public void OnClickLanguage() => _languageDlg.ShowUI();

    private void InitButtons()
    {
        // Handlers are added, not replaced: running this twice would make one click act twice.
        _help.Clicked += OnClickHelp;
        _gameRules.Clicked += OnClickGameRules;
        _terms.Clicked += OnClickTerms;
        _purchases.Clicked += OnClickPurchaseInfo;
        _resourceCheck.Clicked += OnClickResourceCheck;
        _uid.Clicked += OnClickUID;
        _language.Clicked += OnClickLanguage;
        _updateButton.Clicked += OnClickUpdate;
        _vessaCommunity.Clicked += OnClickVessa;
        _twitterCommunity.Clicked += OnClickTwitter;
    }
}
