/*
 * Builds two readable listings of the platform SDK's state, one label and value to a line.
 * GetOstrelInfo returns the live state as text, with sign-in and servers, while
 * ShowOstrelConfiguration writes the configured settings to the debug log. Both leave the layout
 * to Line, so their columns match.
 */
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Texts for whoever looks for a fault. No secret stands in them.</summary>
public static partial class OstrelManager
{
    /// <summary>
    /// The "Network cache" line below is padded by hand to the same 20 characters, so a new width
    /// has to be carried over there. The two sizes are 1024 and 1048576 bytes, as divisors for KB
    /// and MB.
    /// </summary>
    private const int LabelWidth = 20, Kilobyte = 1 << 10, Megabyte = 1 << 20;

    private static readonly string Separator = new('-', 47);

    /// <summary>
    /// Two providers have fixed spellings here; others appear under the name the enum gives them,
    /// or as a bare number if it has none.
    /// </summary>
    public static string ProviderIdToString(AuthProvider providerId) => providerId switch
    {
        AuthProvider.AuthProviderGoogle => "AuthProviderGoogle",
        AuthProvider.AuthProviderNone => "AuthProviderNone",
        _ => $"{providerId}",
    };

    public static string GetOstrelInfo()
    {
        // Checked before Sdk and Auth are touched. Callers get an empty text until the SDK is
        // initialized, not an error.
        if (!IsInitialized) return "";
        var (sdk, auth) = (Sdk, Auth);
        return string.Join('\n',
            $"   SDK Version: {OstrelSDK.SdkVersion}",
            Separator,
            Line("App ID", sdk.getAppId()),
            Line("Phase", sdk.getPhase()),
            Line("Device UUID", sdk.getUUID()),
            Line("UI Language", sdk.getUILanguage()),
            Separator,
            Line("Signed In", auth.isAuthorized()),
            Line("User Key", auth.getUserKey()),
            Line("Provider", ProviderIdToString(auth.getProviderId())),
            Line("Token Created", auth.getAccessTokenCreatedTime()),
            Line("Token Expires", auth.getAccessTokenExpireTime()),
            Separator,
            Line("Proxy Server", sdk.getPreferedProxyServerHost()),
            Line("Game Server", sdk.getGameServerUrl()),
            Line("Secure Game Server", sdk.getSecureGameServerUrl()),
            Line("CDN Server", sdk.getCdnServerUrl()),
            Separator,
            $"Network cache:      {sdk.getCurrentNetworkCacheSize() / Kilobyte} KB / {sdk.getMaxNetworkCacheSize() / Megabyte} MB;");
    }

    public static void ShowOstrelConfiguration()
    {
        // Takes its values from the configuration rather than from Sdk and Auth, so it tells what
        // was set up, not who is signed in.
        var configuration = Current.Configuration;
        var (network, log) = (configuration.networkConfiguration(), configuration.vulmConfiguration());
        Debug.Log(string.Join('\n',
            "{",
            Line("App ID", configuration.getApplicationIdentifier()),
            Line("Phase", configuration.getApplicationPhase()),
            Line("Offline Mode", configuration.getOffLineMode()),
            Line("UI Language", configuration.getUILanguage()),
            Line("Debug Level", configuration.getDebugLevel()),
            Line("Internal Storage", configuration.getAllowAndroidInternalStorage()),
            Line("Guest Reset Limit", configuration.getGuestResetTimeLimit()),
            Line("Notice Timeout", configuration.getWUQNoticeTimeoutSeconds()),
            Line("Messenger Timeout", configuration.getVessaAdapterTimeoutSeconds()),
            Line("Terms", configuration.getAuthTermOption()),
            Line("Network Timeout", network.getTimeOut()),
            Line("Network Operations", network.getMaximumOperationNumber()),
            Line("Network Cache", network.getMaximumCacheSize()),
            Line("Log Project", log.getProjectName()),
            Line("Log Server", log.getServerDomain()),
            Line("Log Port", log.getServerPort()),
            "}"));
    }

    /// <summary>
    /// The negative width pads on the right: "App ID:" has 7 characters and gets 13 blanks, so
    /// values start in column 21. A label that is longer with its colon isn't cut but pushes its
    /// value to the right. A null value leaves only the semicolon after the blanks.
    /// </summary>
    private static string Line(string label, object? value) => $"{$"{label}:",-LabelWidth}{value};";
}
