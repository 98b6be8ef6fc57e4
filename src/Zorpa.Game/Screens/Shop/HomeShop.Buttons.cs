/*
 * Handles the shop's buttons for asking friends, inviting them and reading legal terms, and
 * decides when the friends' part can be seen. OnInit connects the buttons through InitButtons, and
 * SetChurrosUI calls ShowFriends after the extras were hidden. The two friend buttons look at the
 * player's account first, then open another screen through GoTo or offer a migration.
 */
using Zorpa.Sdk;

namespace Zorpa;

// What stands below the shelves: friends who may give churros, and what the law wants to be said about money.
public sealed partial class HomeShop
{
    [Authored] private SceneObject _friends = null!;
    [Authored] private Button _requestButton = null!;
    [Authored] private Button _inviteButton = null!;
    [Authored] private SceneObject _inviteEventTag = null!;
    [Authored] private SceneObject _legal = null!;
    [Authored] private Button _fundSettlement = null!;
    [Authored] private Button _commercialLaw = null!;

    public void OnClickRequestButton()
    {
        SoundManager.PlayButtonGlobalDefault();
        if (OstrelManager.IsSocialAccounts) GoTo<HomeChurrosRequest>();
        else MigrationDialogue.Offer("#ui_friends_guest_msg3");
    }

    public void OnClickInviteButton()
    {
        SoundManager.PlayButtonGlobalDefault();
        // The order matters: without a social account there is only the offer to migrate, then
        // Facebook has its own way of asking, and other social accounts get the invitation screen.
        if (!OstrelManager.IsSocialAccounts) MigrationDialogue.Offer();
        else if (OstrelManager.SocialType == AuthProvider.AuthProviderFACEBOOK) FacebookInvitation.Ask();
        else GoTo<HomeInviteFriends>();
    }

    public void OnClickFundSettlement() => ShowTerms("ZORPA_sikin", "#ui_terms_title1");

    public void OnClickCommercialLaw() => ShowTerms("ZORPA_ebiz_rules", "#ui_terms_title2");

    private void InitButtons()
    {
        _requestButton.Clicked += OnClickRequestButton;
        _inviteButton.Clicked += OnClickInviteButton;
        _fundSettlement.Clicked += OnClickFundSettlement;
        _commercialLaw.Clicked += OnClickCommercialLaw;
    }

    /// <summary>For those who have friends here, and for guests, who could have some.</summary>
    private void ShowFriends()
    {
        _friends.IsActive = OstrelManager.IsSocialAccounts || OstrelManager.SocialType == AuthProvider.AuthProviderGuest;
        _inviteButton.Object.IsActive = Config.INVITE_ON_OFF && OstrelManager.SocialType != AuthProvider.AuthProviderFACEBOOK;
    }

    /// <summary>The player comes back here from there.</summary>
    private void GoTo<T>() where T : BaseUI
    {
        // Pushed before the Close, while this screen is still open and can be remembered.
        UIManager.PushState();
        UIManager.Close(this);
        UIManager.ShowUI<T>();
    }

    /// <summary>
    /// Without a notice service the call is skipped and nothing opens. The title is a key and is
    /// translated here, while the page's name is passed on as it is.
    /// </summary>
    private static void ShowTerms(string page, string title) => ServiceManager.getInstance().getService<WUQNoticeService>()?.showBoard(
        WUQNoticeServiceBoardCategory.WUQNoticeBoardTerms, page, Localizator.ToLocalString(title));
}
