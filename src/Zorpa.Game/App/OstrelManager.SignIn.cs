/*
 * Signs the player in, renews the sign-in and ends it. The three logins differ only in provider
 * and reported events, and share SignIn, which notes the provider in Current before it asks the
 * platform. The migration uses two of them as its first step and reads that provider later.
 */
using Zorpa.Sdk;

namespace Zorpa;

public static partial class OstrelManager
{
    // Before the platform has started, nothing happens and nobody is told.
    public static void GuestLogin(Action? success, Action? failure) => SignIn(
        AuthProvider.AuthProviderGuest, OstrelService.BRENIX_SEQUENTIAL_EVENT_GUEST_LOGIN_END,
        AdjustService.Events.EVENT_REGISTRATION_GUEST, success, failure);

    /// <summary>
    /// MigrateToVESSA signs in through this, too, so a move reports the same events as a plain
    /// login.
    /// </summary>
    public static void VessaLogin(Action? success, Action? failure) => SignIn(
        AuthProvider.AuthProviderVESSA, OstrelService.BRENIX_SEQUENTIAL_EVENT_VESSA_LOGIN_END,
        AdjustService.Events.EVENT_REGISTRATION_VESSA, success, failure);

    public static void FacebookLogin(Action? success, Action? failure) => SignIn(
        AuthProvider.AuthProviderFACEBOOK, OstrelService.BRENIX_SEQUENTIAL_EVENT_FACEBOOK_LOGIN_END,
        AdjustService.Events.EVENT_REGISTRATION_FB, success, failure);

    /// <summary>Makes the present sign-in good for longer.</summary>
    /// <param name="failure">Hears the platform's code.</param>
    public static void RefreshLogin(Action? success, Action<int>? failure)
    {
        if (!IsInitialized)
        {
            Debug.LogError("Refresh Fail. TryAgain");
            return;
        }
        Auth.refresh((isSuccess, error) =>
        {
            if (isSuccess)
            {
                success?.Invoke();
                return;
            }
            // The platform may fail without an error object; the code is 0 then.
            var code = error?.getCode() ?? 0;
            OstrelService.VulmError($"AuthManager refresh failed. {code} {error?.getMessage()} {SocialType}", "", "");
            failure?.Invoke(code);
        }, true);
    }

    /// <summary>Once more with whom the player is signed in already.</summary>
    public static void SignInToProvider(Action? success, Action? failure)
    {
        // The local copy keeps the log true to the provider that was asked, even if ToProvider
        // changes before the answer. Authenticating isn't touched here, and no events are sent.
        var provider = Current.ToProvider = SocialType;
        Auth.signIn(provider, (isSuccess, error) =>
        {
            Debug.Log(StringHelper.Format("AuthManager {0} Login callback: {1}", provider, isSuccess));
            if (!isSuccess) Debug.Log(StringHelper.Format("Error[{0}]: {1}", error?.getCode(), error?.getMessage()));
            (isSuccess ? success : failure)?.Invoke();
        }, true);
    }

    public static void Logout() => Auth.signOut();

    private static void SignIn(AuthProvider provider, string endEvent, AdjustService.Events registration, Action? success, Action? failure)
    {
        if (!IsInitialized) return;
        (Current.Authenticating, Current.ToProvider) = (true, provider);
        // Sent before the platform is asked, whereas the end event follows only on success. A
        // failed attempt thus has a start without an end.
        OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_LOGIN_START);
        Auth.signIn(provider, (isSuccess, _) =>
        {
            if (isSuccess)
            {
                OstrelService.Brenix_SendSequentialEventOnce(endEvent);
                // Two registrations are reported for one success: a guest counts as
                // EVENT_REGISTRATION_GUEST and again in EVENT_REGISTRATION_ALL.
                AdjustService.SendEvent(registration);
                AdjustService.SendEvent(AdjustService.Events.EVENT_REGISTRATION_ALL);
            }
            // Cleared on failure as well, and before the callbacks, so that they find the sign-in
            // over. ToProvider stays, because OnFailChangeProvider and OnMigrateAccount read it.
            Current.Authenticating = false;
            (isSuccess ? success : failure)?.Invoke();
        }, true);
    }
}
