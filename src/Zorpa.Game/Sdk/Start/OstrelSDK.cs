/*
 * Starts the platform and takes it online, and tells how far that has come. The object holds no
 * state: each getInstance gives a new one, and all of them borrow the same kind of Startup, which
 * does the work. Both operations go through the inherited Call, which gets the work, the delivery
 * and a handler that turns payload and error into the game's callback. A game calls initialize
 * first, since ServiceManager gives out no service until Startup is initialized.
 */
namespace Zorpa.Sdk;

/// <summary>
/// The callers here set isSuccess exactly when error is null, so the two never disagree.
/// </summary>
public delegate void InitializationCallbackDelegate(bool isSuccess, NotificationPayload? payload, Error? error);

public delegate void SetOnlineModeCallbackDelegate(bool isSuccess, NotificationPayload? payload, Error? error);

/// <summary>The platform as a whole: starts it, and tells what it knows of device, language, servers and time.</summary>
public sealed partial class OstrelSDK : PlatformObject
{
    private OstrelSDK() { }

    /// <summary>
    /// Gives a new object at each call, so don't compare instances or add fields that should last
    /// between calls.
    /// </summary>
    public static OstrelSDK getInstance() => new();

    private Startup Native => Borrow<Startup>();

    /// <summary>Everything else waits for this one.</summary>
    public void initialize(OstrelConfiguration configuration, InitializationCallbackDelegate? callback, Delivery delivery)
    {
        // Runs at once and outside the lambda, so it sees the configuration as it is when
        // initialize is called, whenever Call gets to the work.
        var chosen = Copies.Of(configuration);
        // A null callback is allowed: the work is done all the same, and its result is dropped.
        Call(() => Native.Initialize(chosen), delivery, (payload, error) => callback?.Invoke(error is null, payload, error));
    }

    /// <summary>For a game that started without a network.</summary>
    public void setOnlineMode(SetOnlineModeCallbackDelegate? callback, Delivery delivery) =>
        Call(Native.GoOnline, delivery, (payload, error) => callback?.Invoke(error is null, payload, error));

    public bool isInitialized() => Native.IsInitialized;
    public bool isInitializing() => Native.IsInitializing;
    public bool isOfflineMode() => Native.IsOffline;

    /// <summary>
    /// The numbers are written out because they have gaps, such as -162, so a new member needs a
    /// number of its own.
    /// </summary>
    public enum InitializationError
    {
        AlreadyInitializingError = -160,
        ContextInitializationError = -161,
        VipSelectorRequestFailedError = -163,
        WUQNoticeAppInfoRequestFailedError = -164,
        VessaAdapterInvalidPhaseError = -165,
        InvalidPluginError = -166,
        DuplicatedPluginError = -167,
        OptionalServiceInitializationFailedError = -168,
        WUQNoticeServiceInitializationFailedError = -171,
        BillingServiceInitializationFailedError = -172,
        NetworkbackendInitializationError = -173,
    }

    /// <summary>
    /// These numbers begin below the last InitializationError, -173, so a number alone tells which
    /// of the two enums it belongs to.
    /// </summary>
    public enum OnlineModeError
    {
        IsNotInitializedError = -176,
        AlreadyExecutingError = -177,
        InvalidStateError = -178,
        VipSelectorUpdateFailedError = -180,
        WUQNoticeAppInfoUpdateFailedError = -181,
        VessaAdapterInvalidPhaseUpdateFailError = -182,
    }
}
