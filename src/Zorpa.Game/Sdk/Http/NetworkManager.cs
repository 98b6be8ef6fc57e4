namespace Zorpa.Sdk;

public delegate void NetworkResponseCallbackDelegate(NetworkResponse response);

/// <summary>The platform's own HTTP client, which all share.</summary>
public sealed class NetworkManager : PlatformObject
{
    private NetworkManager() { }

    private NetworkClient Native => Borrow<NetworkClient>();

    /// <summary>Null until the platform has started.</summary>
    public static NetworkManager? getSharedNetworkManager() => OstrelSDK.getInstance().isInitialized() ? new() : null;

    /// <summary>Gives the number by which an observer knows the request.</summary>
    public int send(NetworkRequest request, NetworkResponseCallbackDelegate? callback, Delivery delivery)
    {
        var (id, sent) = (Native.Count(), new NetworkRequest(request));
        Call(() => Native.Send(id, sent), delivery, (response, error) =>
            callback?.Invoke(response ?? new NetworkResponse().setErrorMessage(error!.getMessage())));
        return id;
    }

    public void setDataDelegate(NetworkManagerDataDelegate observer) => Native.Observer = observer;

    /// <summary>For requests without a limit of their own.</summary>
    public void setTimeout(int timeoutSeconds) => Native.Timeout = timeoutSeconds;

    public void setDebugLevel(DebugLevel level) => Native.DebugLevel = level;
}
