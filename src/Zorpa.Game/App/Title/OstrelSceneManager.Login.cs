/*
 * Signs the player in while the title's SceneProgress waits in LoginOstrel. A stored token is
 * renewed through Refresh; without one, or when that fails, the buttons appear and lead through
 * LogIn or LogInAgain. Every way ends in LogInToGame, which tells the game server. The shared
 * _state steers it all: READY_FOR_AUTHORIZE accepts a button, AUTHORIZING ignores further ones,
 * and READY_FOR_REQUEST lets LoginOstrel finish.
 */
using System.Collections;
using PB.Auth;
using PB.Common;
using Zorpa.Sdk;

namespace Zorpa;

// Whoever has signed in before is signed in again without a word; everybody else chooses how.
public sealed partial class OstrelSceneManager
{
    /// <summary>How often a guest's sign-in is renewed before the buttons appear, and seconds before the next attempt.</summary>
    private const int GuestAttempts = 3;
    private const float GuestPause = 1;

    [Authored] private SignInPanel _signIn = null!;

    /// <summary>The player pressed a button for it, and hears that it worked.</summary>
    private bool _isLoginDo;

    private delegate void SignIn(Action success, Action failure);

    private static AuthProvider Provider => OstrelManager.SocialType;
    private static bool HasToken => OstrelManager.AccessToken != "";

    public void OnClickVessaLogin() => VessaLoginByButton();

    /// <summary>Where the messenger is the usual way, guests hear what they miss.</summary>
    public void OnClickGuestLogin_OnVessaCountry()
    {
        // GuestLogin checks the state again, since it may have changed while the warning was open.
        if (_state != State.READY_FOR_AUTHORIZE) return;
        Dialogue.Show<WarningDialogue>(Dialogue.Table(
            DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, "#ui_login_guest_desc",
            DialogueHash.DIALOGUE_TABLE_KEY_BOTTOM_TEXT, "#ui_login_guest_desc2",
            DialogueHash.DIALOGUE_TABLE_KEY_IS_CONTINUE, true), GuestLogin);
    }

    public void OnClickGuestLogin_OffVessaCountry() => GuestLogin();

    public void OnClickConnect()
    {
        if (Setting.IsFacebookOn) FacebookLogin();
    }

    public void OnClickInfoButton()
    {
        if (_state == State.READY_FOR_AUTHORIZE && OstrelManager.IsInitialized) _signIn.ShowAccount();
    }

    public void GuestLogin() => LogIn(OstrelManager.GuestLogin);

    public void VessaLoginByButton() => LogInAgain(AuthProvider.AuthProviderVESSA, OstrelManager.VessaLogin);

    public void FacebookLogin() => LogInAgain(AuthProvider.AuthProviderFACEBOOK, OstrelManager.FacebookLogin);

    /// <summary>
    /// Waits as long as the player needs: a failed login only goes back to READY_FOR_AUTHORIZE,
    /// which keeps the loop at the end running.
    /// </summary>
    private IEnumerator LoginOstrel()
    {
        if (_state != State.READY_FOR_REQUEST) yield break;
        _state = State.READY_FOR_AUTHORIZE;
        if (HasToken)
        {
            _signIn.HideLoginButtons();
            _state = State.AUTHORIZING;
            Refresh(GuestAttempts);
        }
        else
        {
            // The answer must be there first, because ShowLoginButtons reads Setting.IsFacebookOn.
            yield return CheckFacebook();
            _signIn.ShowLoginButtons();
        }
        while (_state is State.READY_FOR_AUTHORIZE or State.AUTHORIZING) yield return null;
    }

    /// <summary>
    /// An error counts as a no, so the wait ends with either answer.
    /// </summary>
    private static IEnumerator CheckFacebook()
    {
        var isChecked = false;
        Server.Request<PBSuccessResponse>(ServerAPI.FACEBOOK_ON, reply => Answer(reply.Success), code =>
        {
            Debug.LogError($"Facebook Check Error : {code}");
            Answer(false);
        });
        yield return Wait.Until(() => isChecked);

        void Answer(bool isOn) => (Setting.IsFacebookOn, isChecked) = (isOn, true);
    }

    private void Refresh(int attempts) =>
        OstrelManager.RefreshLogin(() => LogInToGame($"deviceId={OstrelManager.DeviceId}", $"carrier={OstrelManager.Carrier}"), code =>
        {
            OstrelService.VulmWarn($"OnFail Refresh, {code}", "", "");
            // Only guests are tried again. With 3 attempts, the calls run with 3, 2 and 1, with a
            // pause after the first two failures; the third failure brings the buttons. The state
            // stays AUTHORIZING throughout.
            if (Provider == AuthProvider.AuthProviderGuest && attempts > 1)
            {
                Util.DelayedAction(() => Refresh(attempts - 1), GuestPause);
                return;
            }
            AskAgain();
        });

    /// <summary>Whoever is signed in there already only needs to be known again.</summary>
    private void LogInAgain(AuthProvider provider, SignIn signIn)
    {
        if (_state != State.READY_FOR_AUTHORIZE || !OstrelManager.IsInitialized) return;
        // A token from another provider is of no use here, so the player goes through the full
        // sign-in, as without a token.
        if (!HasToken || Provider != provider)
        {
            LogIn(signIn);
            return;
        }
        _state = State.AUTHORIZING;
        var cover = LoadingManager.HoldServerConnectEffect();
        OstrelManager.RefreshLogin(() =>
        {
            cover.Dispose();
            LogInToGame();
        }, _ =>
        {
            cover.Dispose();
            // LogIn refuses every state but this one, so it has to be set back before the call.
            // The cover is released first because LogIn holds its own.
            _state = State.READY_FOR_AUTHORIZE;
            LogIn(signIn);
        });
    }

    private void LogIn(SignIn signIn)
    {
        if (_state != State.READY_FOR_AUTHORIZE || !OstrelManager.IsInitialized) return;
        _state = State.AUTHORIZING;
        var cover = LoadingManager.HoldServerConnectEffect();
        signIn(() =>
        {
            cover.Dispose();
            // Set only after a full sign-in. A mere renewal leaves it alone, so that
            // OnSuccessLogin can go on without a notice.
            _isLoginDo = true;
            LogInToGame();
        }, () =>
        {
            cover.Dispose();
            _state = State.READY_FOR_AUTHORIZE;
            Dialogue.ShowAboveCovers<BaseDialogue>(Dialogue.Notice("#ui_login_confirm_fail"));
        });
    }

    /// <summary>
    /// Expects AUTHORIZING to be set by the caller. Failure shows the buttons again and then says
    /// so, even after a silent renewal.
    /// </summary>
    private void LogInToGame(params Query[] queries) => Server.Request<PBLoginResponse>(ServerAPI.LOGIN_BY_TOKEN, OnSuccessLogin, _ =>
    {
        OstrelService.VulmInfo("OnFail Login", "", "");
        AskAgain();
        Dialogue.ShowAboveCovers<BaseDialogue>(Dialogue.Notice("#ui_login_confirm_fail"));
    }, queries);

    private void OnSuccessLogin(PBLoginResponse reply)
    {
        AdjustService.SendEvent(AdjustService.Events.EVENT_LOGIN);
        User.LogIn(reply);
        _signIn.HideLoginButtons();
        // With no button sign-in to confirm, LoginOstrel may finish at once. Otherwise the state
        // stays AUTHORIZING until the notice calls back, which holds the next step until then.
        if (!_isLoginDo)
        {
            _state = State.READY_FOR_REQUEST;
            return;
        }
        Dialogue.ShowAboveCovers<BaseDialogue>(Dialogue.Notice(Provider switch
        {
            AuthProvider.AuthProviderFACEBOOK => "#ui_login_confirm_facebook",
            AuthProvider.AuthProviderVESSA => "#ui_login_confirm_vessa",
            _ => "#ui_login_confirm_guest",
        }), () => _state = State.READY_FOR_REQUEST);
    }

    /// <summary>
    /// The state comes back together with the buttons, as they would do nothing in any other.
    /// </summary>
    private void AskAgain()
    {
        _state = State.READY_FOR_AUTHORIZE;
        _signIn.ShowLoginButtons();
    }
}
