/*
 * Shows and hides the sign-in buttons and passes their clicks to the title. OstrelSceneManager
 * decides when they appear and whether a click counts, while this panel picks the set by
 * Setting.IsVessaOn. The handlers are attached once in OnStarted, so showing and hiding never
 * touches them.
 */
namespace Zorpa;

/// <summary>The ways into the game: one set of buttons where the messenger is the usual one, another for all other countries.</summary>
public sealed class SignInPanel : Component
{
    [Authored] private SceneObject _vessaOn = null!;
    [Authored] private SceneObject _vessaOff = null!;
    [Authored] private SceneObject _facebookBtn = null!;
    [Authored] private SceneObject _loginInfo = null!;
    [Authored] private Button _vessaButton = null!;
    [Authored] private Button _facebookButton = null!;
    [Authored] private Button _vessaGuestButton = null!;
    [Authored] private Button _guestButton = null!;
    [Authored] private Button _infoButton = null!;

    public void ShowLoginButtons()
    {
        (_vessaOn.IsActive, _vessaOff.IsActive) = (Setting.IsVessaOn, !Setting.IsVessaOn);
        // Read anew at each showing, so a later change of the setting takes effect only with the
        // next call.
        _facebookBtn.IsActive = Setting.IsFacebookOn;
        _infoButton.Object.IsActive = true;
    }

    public void HideLoginButtons()
    {
        // Both sets are faded, whichever was on, and an open account popup goes with them.
        foreach (var thing in new[] { _vessaOn, _vessaOff, _infoButton.Object, _loginInfo }) UIManager.FadeAway(thing);
    }

    /// <summary>Whose town this is.</summary>
    public void ShowAccount() => _loginInfo.IsActive = true;

    protected override void OnStarted()
    {
        var title = Host.Scenes.Find<OstrelSceneManager>();
        // Without a title in the scene the buttons stay without handlers.
        if (!title.Exists()) return;
        _vessaButton.Clicked += title.OnClickVessaLogin;
        _facebookButton.Clicked += title.OnClickConnect;
        _vessaGuestButton.Clicked += title.OnClickGuestLogin_OnVessaCountry;
        _guestButton.Clicked += title.OnClickGuestLogin_OffVessaCountry;
        _infoButton.Clicked += title.OnClickInfoButton;
    }
}
