namespace Zorpa.Sdk;

public sealed partial class AuthManager
{
    public delegate void AuthManagerCallbackDelegate(bool isSuccess, Error? error);

    public delegate void GetCookieStringCallbackDelegate(bool isSuccess, string? cookieString, Error? error);

    public delegate void AuthPrivacyPolicyTermsCallbackDelegate();

    /// <summary>Told on the main thread whenever somebody signs in or out.</summary>
    public delegate void AuthManagerCredentialsChangedCallbackDelegate(
        bool isSignedIn, string userKey, AuthProvider providerId, string providerKey, string providerToken);

    /// <summary>The guest of this device is gone: is there to be a new one?</summary>
    public delegate void AuthResetGuestUserHandlerDelegate(AuthResetGuestUserHandlerCallbackDelegate resetCallback);

    public delegate void AuthResetGuestUserHandlerCallbackDelegate(bool shouldResetGuestUser);

    /// <summary>The account that a guest signs in with has data already: which is to stay?</summary>
    public delegate void AuthUserDataMigrationHandlerDelegate(string existingUserKey, AuthUserDataMigrationHandlerCallbackDelegate callback);

    public delegate void AuthUserDataMigrationHandlerCallbackDelegate(AuthUserDataMigrationOption option);
}
