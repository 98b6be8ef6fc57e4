/*
 * Starts the platform, with or without the network, and can take an offline start online later.
 * Initialize and GoOnline both use Connect, which fetches the notices and then lets the store
 * finish earlier purchases. GoOnline needs a finished offline start, and a failed call can be
 * repeated.
 */
namespace Zorpa.Sdk;

/// <summary>Whether the platform has started, and how.</summary>
internal sealed class Startup
{
    private readonly NoticeBoard _notices = Host.Current.Service<NoticeBoard>();
    private readonly Store _store = Host.Current.Service<Store>();
    private volatile bool _isInitializing;

    /// <summary>What the last start was told; screens of the platform follow its language.</summary>
    public OstrelConfiguration Configuration { get; private set; } = new(GameInfo.ApplicationId);

    public bool IsInitialized { get; private set; }
    public bool IsInitializing => _isInitializing;
    public bool IsOffline => IsInitialized && Configuration.getOffLineMode();

    public async Task<NotificationPayload> Initialize(OstrelConfiguration configuration)
    {
        // Exchange lets one caller through even if two arrive at once; the other is refused
        // outside the try, so it doesn't clear the flag of the first.
        if (Interlocked.Exchange(ref _isInitializing, true))
            throw new PlatformException((int)OstrelSDK.InitializationError.AlreadyInitializingError, "It is starting already.");
        try
        {
            Configuration = configuration;
            var payload = configuration.getOffLineMode()
                ? new NotificationPayload()
                : await Connect((int)OstrelSDK.InitializationError.WUQNoticeAppInfoRequestFailedError).ConfigureAwait(false);
            // Reached only when Connect succeeded or wasn't needed.
            IsInitialized = true;
            return payload;
        }
        finally
        {
            _isInitializing = false;
        }
    }

    public async Task<NotificationPayload> GoOnline()
    {
        if (!IsInitialized)
            throw new PlatformException((int)OstrelSDK.OnlineModeError.IsNotInitializedError, "It hasn't started.");
        if (!IsOffline)
            throw new PlatformException((int)OstrelSDK.OnlineModeError.InvalidStateError, "It is online.");
        var payload = await Connect((int)OstrelSDK.OnlineModeError.WUQNoticeAppInfoUpdateFailedError).ConfigureAwait(false);
        // Set after Connect, so a failed attempt leaves the platform offline and GoOnline may be
        // called again.
        Configuration.setOffLineMode(false);
        return payload;
    }

    private async Task<NotificationPayload> Connect(int errorCode)
    {
        try
        {
            var payload = await _notices.Fetch().ConfigureAwait(false);
            await _store.CatchUp().ConfigureAwait(false);
            return payload;
        }
        catch (PlatformException refusal)
        {
            // CatchUp keeps its own errors to itself, so this is a refusal of the notices, given
            // the code of the calling method.
            throw new PlatformException(errorCode, refusal.Message);
        }
    }
}
