/*
 * Registers the device for push messages, and reads or sets whether they may come by day and by
 * night. Each request hands work on Pushes to Call together with a Delivery, and the outcome goes
 * to the caller's delegate, where a null error means success. The device token is read from Pushes
 * directly, without a callback.
 */
namespace Zorpa.Sdk;

public delegate void RegisterDeviceTokenCallbackDelegate(bool isSuccess, Error? error);

public delegate void SetPushStatusCallbackDelegate(bool isSuccess, Error? error);

public delegate void GetPushStatusCallbackDelegate(bool isSuccess, PushStatus status, Error? error);

public delegate void GetPushExtendedStatusCallbackDelegate(bool isSuccess, PushStatus status, PushStatus nightStatus, Error? error);

/// <summary>Whether messages may reach the player while the game is away, by day and by night.</summary>
public sealed class PushService : Service, IServiceOfType
{
    internal PushService() { }

    public static ServiceType serviceType => ServiceType.ServicePush;

    public static string moduleVersion => BuildSetting.Version;

    /// <summary>
    /// Borrowed anew at each use instead of being kept in a field.
    /// </summary>
    private Pushes Native => Borrow<Pushes>();

    public override ServiceType type() => serviceType;

    /// <summary>
    /// The callback may be null; the registration is requested all the same.
    /// </summary>
    public void registerDeviceToken(RegisterDeviceTokenCallbackDelegate? callback, Delivery delivery) =>
        Call(Native.Register, delivery, error => callback?.Invoke(error is null, error));

    /// <param name="extras">For a server that sends messages. This machine has none.</param>
    public void registerDeviceToken(RegisterDeviceTokenCallbackDelegate? callback, DeviceTokenExtra? extras, Delivery delivery) =>
        registerDeviceToken(callback, delivery);

    public void setPushStatus(PushStatus status, SetPushStatusCallbackDelegate? callback, Delivery delivery) =>
        Call(() => Native.Set(status), delivery, error => callback?.Invoke(error is null, error));

    /// <summary>
    /// The argument's name matters: a bare status would land where setPushStatus puts the one for
    /// the day.
    /// </summary>
    public void setPushNightStatus(PushStatus status, SetPushStatusCallbackDelegate? callback, Delivery delivery) =>
        Call(() => Native.Set(nightStatus: status), delivery, error => callback?.Invoke(error is null, error));

    /// <summary>
    /// When nothing was read, known is null and the status told is PushStatusUnknow, the enum's
    /// zero. Callers tell a failure by isSuccess, not by the status.
    /// </summary>
    public void getPushStatus(GetPushStatusCallbackDelegate? callback, Delivery delivery) =>
        Call(Native.Read, delivery, (known, error) => callback?.Invoke(error is null, known?.Status ?? default, error));

    /// <summary>
    /// Both statuses come from a single read, so they belong to the same moment. Each falls back to
    /// PushStatusUnknow by itself when nothing was read.
    /// </summary>
    public void getPushExtendedStatus(GetPushExtendedStatusCallbackDelegate? callback, Delivery delivery) => Call(
        Native.Read, delivery, (known, error) => callback?.Invoke(error is null, known?.Status ?? default, known?.NightStatus ?? default, error));

    /// <summary>Empty before the device has registered.</summary>
    public string getDeviceToken() => Native.Token;

    /// <inheritdoc cref="WUQNoticeService.setDebugLevel"/>
    public void setDebugLevel(DebugLevel level) { }

    public enum PushServiceErrors { EmptyDeviceTokenError = -62976, InvalidCredentialError = -62977 }
}
