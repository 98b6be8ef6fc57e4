/*
 * Shows one of two sections: the login with its reward for a guest, or the logout for a player
 * with an account. Show has to come first, because it sets _key, from which the description and
 * the logout warning are built. A click on login leads to MigrationDialogue, and one on logout to
 * a warning that gets AppDirector.LogoutAccount as its action.
 */
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Where the player's town is kept, and the way in or out.</summary>
public sealed class HomeSettingAccount : Component
{
    [Authored] private SceneObject _loginSection = null!;
    [Authored] private Button _loginInVESSA = null!;
    [Authored] private Image _loginRewardIcon = null!;
    [Authored] private Text _loginRewardCount = null!;
    [Authored] private Text _loginDescription = null!;
    [Authored] private SceneObject _logoutSection = null!;
    [Authored] private SceneObject _logoutVESSA = null!;
    [Authored] private SceneObject _logoutFacebook = null!;
    [Authored] private Text _logoutDescription = null!;
    [Authored] private Button _logout = null!;

    /// <summary>As the keys of texts call the player's account; empty for one that they don't know.</summary>
    private string _key = "";

    public void Show(AuthProvider provider)
    {
        _key = provider switch
        {
            AuthProvider.AuthProviderVESSA => "vessa",
            AuthProvider.AuthProviderFACEBOOK => "fb",
            AuthProvider.AuthProviderGoogle => "google",
            _ => "",
        };
        // Asked of the provider and not of _key, which is also empty for a provider that the
        // switch doesn't list; such a player still gets the logout section.
        var isGuest = provider is AuthProvider.AuthProviderNone or AuthProvider.AuthProviderGuest;
        (_loginSection.IsActive, _logoutSection.IsActive) = (isGuest, !isGuest);
        if (isGuest) ShowReward(Config.LOGIN_CONNECT_REWARD, Config.LOGIN_CONNECT_REWARD_COUNT);
        // A Google account lights neither of these two signs and is told by the description alone.
        _logoutVESSA.IsActive = provider == AuthProvider.AuthProviderVESSA;
        _logoutFacebook.IsActive = provider == AuthProvider.AuthProviderFACEBOOK;
        _loginDescription.Value = _logoutDescription.Value =
            Localizator.ToLocalString(_key is "" ? "#ui_setting_guest_msg" : $"#ui_option_account_desc_{_key}");
    }

    /// <summary>What linking the account brings.</summary>
    internal void ShowReward(string itemId, int count) =>
        (_loginRewardIcon.Sprite, _loginRewardCount.Value) = (QuentaResources.Thumbnail(itemId, count), $"{count}");

    public void OnClickVESSALogin()
    {
        // A click while a login is already under way does nothing.
        if (!OstrelManager.Authenticating) MigrationDialogue.Offer();
    }

    public void OnClickLogout() => Dialogue.Show<WarningDialogue>(
        Dialogue.Table(
            DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, Warning(1),
            DialogueHash.DIALOGUE_TABLE_KEY_BOTTOM_TEXT, Warning(2),
            DialogueHash.DIALOGUE_TABLE_KEY_IS_CONTINUE, false),
        AppDirector.LogoutAccount);

    protected override void OnCreated()
    {
        _loginInVESSA.Clicked += OnClickVESSALogin;
        _logout.Clicked += OnClickLogout;
    }

    /// <summary>
    /// Facebook's first line, for example, gives the key ending in logout_fb1. It is put together
    /// at the click, so it follows the provider last given to Show.
    /// </summary>
    private string Warning(int line) => _key is "" ? "" : $"#warning_option_account_logout_{_key}{line}";
}
