using Zorpa.Sdk;

namespace Zorpa;

/// <summary>The player's account with the platform. Whatever the platform answers is told on the main thread.</summary>
public static partial class OstrelManager
{
    private static readonly AuthProvider[] SocialProviders = [AuthProvider.AuthProviderVESSA, AuthProvider.AuthProviderFACEBOOK];

    public static bool IsInitialized => Sdk.isInitialized();

    public static AuthManager Auth => AuthManager.getInstance();

    /// <summary>By which the account is known to everybody.</summary>
    public static string UserKey => Auth.getUserKey();

    /// <summary>Proves to the game's server who the player is. Empty for nobody.</summary>
    public static string AccessToken => Auth.getAccessToken();

    public static AuthProvider SocialType => Auth.getProviderId();

    /// <summary>Signed in with the messenger or Facebook.</summary>
    public static bool IsSocialAccounts => IsInitialized && SocialProviders.Contains(SocialType);

    public static Phase Phase => Sdk.getPhase();
    public static string DeviceId => Sdk.getUUID();

    /// <summary>Country and network of the telephone company.</summary>
    public static string Carrier => $"{Sdk.getTelephonyDetails().mcc()}/{Sdk.getTelephonyDetails().mnc()}";

    /// <summary>A sign-in that began here is under way.</summary>
    public static bool Authenticating => Current.Authenticating;

    /// <summary>Whom the player was signed in with before linking the account.</summary>
    public static string PreviousProvider { get => Current.PreviousProvider; set => Current.PreviousProvider = value; }

    private static OstrelSDK Sdk => OstrelSDK.getInstance();
    private static State Current => Host.Current.Service<State>();

    /// <summary>As the game's server calls a provider.</summary>
    public static string GetProviderString(AuthProvider providerId) => providerId switch
    {
        AuthProvider.AuthProviderGuest => "GUEST",
        AuthProvider.AuthProviderFACEBOOK => "FACEBOOK",
        AuthProvider.AuthProviderVESSA => "VESSA",
        AuthProvider.AuthProviderOrbel => "ORBEL",
        AuthProvider.AuthProviderGoogle => "GOOGLE",
        _ => "",
    };

    private sealed class State
    {
        public OstrelConfiguration Configuration { get; } = new(GameInfo.ApplicationId);
        public bool Authenticating { get; set; }
        public string PreviousProvider { get; set; } = "";

        /// <summary>With whom the present sign-in is.</summary>
        public AuthProvider ToProvider { get; set; }
    }
}
