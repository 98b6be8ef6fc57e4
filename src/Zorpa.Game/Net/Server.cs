namespace Zorpa;

/// <summary>The only way to the game server.</summary>
[Later("requests")]
public static class Server
{
    /// <summary>The server knows who is playing.</summary>
    public static bool IsLoginSuccess => false;

    public static void Request<T>(CipherString path, Action<T>? successCallback) where T : Message, new() { }

    public static void Request<T>(CipherString path, Message? request, Action<T>? successCallback, Action<long>? failCallback)
        where T : Message, new() => failCallback?.Invoke(0);
}
