namespace Zorpa;

/// <summary>The only way to the game server.</summary>
[Later("requests")]
public static class Server
{
    /// <summary>The server knows who is playing.</summary>
    public static bool IsLoginSuccess => false;
}
