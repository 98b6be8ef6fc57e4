namespace Zorpa.Sdk;

/// <summary>Signs the player in and out, and tells who it is.</summary>
public sealed partial class AuthManager : PlatformObject
{
    private AuthManager() { }

    private Accounts Native => Borrow<Accounts>();

    public static AuthManager getInstance() => new();

    public void signIn(AuthProvider providerId, AuthManagerCallbackDelegate? callback, Delivery delivery) =>
        Call(() => Native.SignIn(providerId), delivery, error => callback?.Invoke(error is null, error));

    /// <summary>Makes the present sign-in good for longer.</summary>
    public void refresh(AuthManagerCallbackDelegate? callback, Delivery delivery) =>
        Call(Native.Refresh, delivery, error => callback?.Invoke(error is null, error));

    public void signOut() => Native.SignOut();

    public bool isAuthorized() => Native.Current.AccessToken != "";
    public bool isAuthorizing() => Native.IsAuthorizing;
    public AuthProvider[] availableProviders() => [.. Accounts.Providers];

    // Of whoever is signed in; nothing for nobody.
    public string getUserKey() => Native.Current.UserKey;
    public AuthProvider getProviderId() => Native.Current.Provider;
    public string getProviderKey() => Native.Current.PublicKey;

    /// <summary>The providers of this machine trust it, and give out none.</summary>
    public string getProviderToken() => "";

    public string getAccessToken() => Native.Current.AccessToken;
    public long getAccessTokenCreatedTime() => Native.Current.CreatedTime;
    public long getAccessTokenExpireTime() => Native.Current.ExpireTime;

    /// <summary>What a page of the platform's needs to know the player.</summary>
    public void getCookieStringForWeb(GetCookieStringCallbackDelegate? callback, Delivery delivery) =>
        Call(Native.GetCookie, delivery, (cookie, error) => callback?.Invoke(error is null, cookie, error));

    public void showPrivacyPolicyTerms(string webCookie, AuthPrivacyPolicyTermsCallbackDelegate? callback, Delivery delivery) =>
        Call(Borrow<Terms>().Show, delivery, (_, _) => callback?.Invoke());

    /// <summary>They come with the game, so there is nothing to fetch.</summary>
    public void setupPrivacyPolicyTerms(string webCookie, AuthPrivacyPolicyTermsCallbackDelegate? callback, Delivery delivery) =>
        Call(() => Task.CompletedTask, delivery, _ => callback?.Invoke());

    public bool didApplyPrivacyPolicyTerms() => Borrow<Terms>().AreAccepted;

    public void setCredentialsChangedCallback(AuthManagerCredentialsChangedCallbackDelegate? callback) =>
        Native.CredentialsChanged = callback;

    public void setAuthResetGuestUserHandler(AuthResetGuestUserHandlerDelegate? resetHandler) => Native.GuestReset = resetHandler;

    public void setAuthUserDataMigrationOptionHandler(AuthUserDataMigrationHandlerDelegate? handler) => Native.Migration = handler;
}
