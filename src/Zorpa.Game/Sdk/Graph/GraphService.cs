using System.Reflection;

namespace Zorpa.Sdk;

/// <summary>The player's friends at whoever the player signed in with.</summary>
public sealed class GraphService : Service, IServiceOfType
{
    public const int GRAPH_OFFSET_MIN = 0;
    public const int GRAPH_LIMIT_MAX = 100;
    public const int DEFAULT_MESSAGE_CHANNEL = 0;
    public const string DEFAULT_MESSAGE_EVENT_TYPE = "";

    internal GraphService() { }

    public static ServiceType serviceType => ServiceType.ServiceGraph;
    public static string moduleVersion => BuildSetting.Version;

    private SocialGraph Native => Borrow<SocialGraph>();

    public override ServiceType type() => serviceType;

    /// <summary>Null while nobody is signed in, and for guests, who are alone.</summary>
    public GraphProvider? getCurrentGraphProvider() => Native.HasProvider ? new() : null;

    /// <summary>
    /// One for the player, for friends who play or for others; or that of a provider, if the player signed in there. Null for
    /// anything else.
    /// </summary>
    public T? getGraphInterface<T>() where T : class => typeof(GraphProvider).IsAssignableFrom(typeof(T))
        ? Lend<T>()
        : new GraphReader[] { new ProfileGraphInterface(), new GameFriendsGraphInterface(), new NonGameFriendsGraphInterface() }
            .OfType<T>().FirstOrDefault();

    public void getUserProfiles(StringList userKeyList, GetUserProfilesCallbackDelegate? callback, Delivery delivery) =>
        getUserProfiles(userKeyList, callback, false, GraphReader.UsualPolicy, delivery);

    /// <summary>Of the player and of friends who play.</summary>
    public void getUserProfiles(
        StringList userKeyList, GetUserProfilesCallbackDelegate? callback, bool isWithProviderInfo, CacheLoadControl cachePolicy,
        Delivery delivery) =>
        Call(() => Native.Find(userKeyList, isWithProviderInfo, cachePolicy, isWithMe: true), delivery, (found, error) =>
            callback?.Invoke(error is null, found.IsCached, found.Profiles, error));

    public void setDebugLevel(DebugLevel level) => Native.DebugLevel = level;

    private T? Lend<T>() where T : class
    {
        if (getCurrentGraphProvider() is not { } current) return Miss("Native handle of current graph provider is null!");
        if (typeof(T).GetMethod("ProviderId", BindingFlags.Public | BindingFlags.Static, []) is not { } ask)
            return Miss($"Cannot GetMethod 'ProviderId' from {typeof(T).FullName}");
        var (wanted, provider) = ((AuthProvider)ask.Invoke(null, null)!, current.providerId());
        return wanted == provider
            ? (T)Activator.CreateInstance(typeof(T), nonPublic: true)!
            : Miss($"provider type is not consistent: {wanted} != {provider}");

        static T? Miss(string reason)
        {
            Host.Current.Log.Warning(null, reason);
            return null;
        }
    }

    public enum GraphServiceErrors
    {
        InvalidCredentialError = -62464,
        InvalidParameterError = -62465,
        UserCanceledError = -62466,
        ProviderPluginError = -62467,
    }
}
