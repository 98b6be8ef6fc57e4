/*
 * Shows the player's id and offers two ways to sign in. The popup only starts a login: each choice
 * hides it first and then calls the OstrelSceneManager that was looked up once in OnCreated.
 */
namespace Zorpa;

/// <summary>Whose town this is, and the ways to link it.</summary>
public sealed class OstrelSceneAccountPopup : Component
{
    [Authored] private Text _uid = null!;
    [Authored] private SceneObject _facebookBtn = null!;
    [Authored] private Button _facebookButton = null!;
    [Authored] private Button _vessaButton = null!;
    [Authored] private Button _closeButton = null!;

    private OstrelSceneManager? _ostrelSceneManager;

    public void OnClickClose()
    {
        SoundManager.PlayButtonCancelDefault();
        ClosePopup();
    }

    public void OnClickVessaLoginButton()
    {
        ClosePopup();
        _ostrelSceneManager?.VessaLoginByButton();
    }

    public void OnClickFacebookLoginButton()
    {
        ClosePopup();
        _ostrelSceneManager?.FacebookLogin();
    }

    protected override void OnCreated()
    {
        _ostrelSceneManager = Host.Scenes.Find<OstrelSceneManager>();
        _closeButton.Clicked += OnClickClose;
        _vessaButton.Clicked += OnClickVessaLoginButton;
        _facebookButton.Clicked += OnClickFacebookLoginButton;
    }

    protected override void OnEnabled()
    {
        // A null or empty key reads as "UID : ---".
        _uid.Value = $"UID : {(OstrelManager.UserKey is { Length: > 0 } key ? key : "---")}";
        _facebookBtn.IsActive = Setting.IsFacebookOn;
    }

    /// <summary>
    /// The object is only switched off, so the handlers from OnCreated stay attached for the next
    /// showing.
    /// </summary>
    private void ClosePopup() => Object.IsActive = false;
}
