namespace VessaCorp.Skarn.Promotion;

/// <summary>The game's way to promotions: it opens named channels, and the server decides what they show.</summary>
public static class PromotionManager
{
    /// <summary>Tells which page is to be shown, and its title, to whoever can do that.</summary>
    public static event Action<string, string>? PageOpened
    {
        add => sharedInstance().PageOpened += value;
        remove => sharedInstance().PageOpened -= value;
    }

    public static Promotion sharedInstance() => Host.Current.Service<Promotion>();

    public static void initialize(string appId, string appVersion, string userKey, Phase phase, InitializeCallback? callback) =>
        sharedInstance().initialize(appId, appVersion, userKey, phase, callback);

    public static void triggerChannel(string trigger, string language, TriggerCallback? callback) =>
        sharedInstance().triggerChannel(trigger, language, callback);

    public static void sendTrackingToken(string token) => sharedInstance().sendTrackingToken(token);
    public static void sendTrackingDeeplink(string deeplink) => sharedInstance().sendTrackingDeeplink(deeplink);
    public static Result registerUIConfigurationFile(string filename) => sharedInstance().registerUIConfigurationFile(filename);
    public static Result registerUIConfiguration(string json) => sharedInstance().registerUIConfiguration(json);

    public static Result registerAndroidWebUIEventHandlerClass(string className) =>
        sharedInstance().registerWebUIEventHandlerClass(className);

    public static Result registeriOSWebUIEventHandlerClass(string className) =>
        new(false, $"Method {nameof(registeriOSWebUIEventHandlerClass)} is for iOS env");

    public static string getVersion() => SDKVersion.Build;

    /// <summary>The name under which links carry the tracking token.</summary>
    public static string TrackingTokenKey() => "KWEV";
}
