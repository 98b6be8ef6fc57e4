/*
 * Draws the sample's sign-in rows and logs what Auth answers. DrawAuth starts each call; both
 * logins share SignIn, which differs only in the provider and the name in the log. Refresh,
 * sign-in and the web cookie report through callbacks, and the credentials callback is set from a
 * row of its own.
 */
using Zorpa.Sdk;

namespace Zorpa;

// Who plays.
public sealed partial class OstrelSDKSample
{
    private string _webCookie = "";

    private void DrawAuth()
    {
        if (Row("Add CredentialsChangedCallback")) Auth.setCredentialsChangedCallback(OnCredentialsChanged);
        if (Row("Refresh")) Auth.refresh((isSuccess, error) => LogEnd("AuthManager Refresh", isSuccess, error), true);
        if (Row("Guest Login")) SignIn("Guest", AuthProvider.AuthProviderGuest);
        if (Row("VESSA Login")) SignIn("VESSA", AuthProvider.AuthProviderVESSA);
        if (Row("Signout"))
        {
            // Takes no callback here, so the line below is logged as soon as the call returns.
            Auth.signOut();
            LogDebug("AuthManager Signout completed.");
        }
        if (Row("Get Web Cookie")) Auth.getCookieStringForWeb(OnWebCookie, true);
        // The terms come with the game.
        Row("Show Korean Terms");
        Row("Setup Korean Terms");
    }

    private void SignIn(string name, AuthProvider provider) =>
        Auth.signIn(provider, (isSuccess, error) => LogEnd($"AuthManager {name} Login", isSuccess, error), true);

    private void OnCredentialsChanged(bool isSignedIn, string userKey, AuthProvider providerId, string providerKey, string providerToken)
    {
        LogDebug($"""
            onCredentialsChanged:
            ----
            	isSignedIn: {isSignedIn},
            	userKey: {userKey}
            	providerId: {providerId}
            	providerKey: {providerKey}
            	providerToken: {providerToken != ""}
            ----
            """);
        LogDebug(getOstrelInfo());
    }

    private void OnWebCookie(bool isSuccess, string? cookie, Error? error)
    {
        LogEnd("AuthManager Get WebCookie", isSuccess, error);
        if (!isSuccess) return;
        // A success without a cookie is kept as "" and logged as False; a failure has returned
        // above and leaves the earlier cookie in place.
        _webCookie = cookie ?? "";
        LogDebug($"Web cookie: {_webCookie != ""}");
    }
}
