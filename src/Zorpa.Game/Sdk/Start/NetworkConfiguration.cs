/*
 * Keeps three limits, for requests at once, waiting time and cache size, which start at the
 * defaults. Each setter changes the object itself and returns it, so calls can be chained.
 */
namespace Zorpa.Sdk;

/// <summary>Limits of the platform's own way to the network.</summary>
public sealed class NetworkConfiguration : Record<NetworkConfiguration>
{
    public const ushort DEFAULT_MAX_OPERATIONS = 3;
    public const long DEFAULT_MAX_CACHE_BYTES = 5 << 20;
    public const int DEFAULT_TIMEOUT_SECONDS = 30;

    private ushort _maximumOperationNumber = DEFAULT_MAX_OPERATIONS;
    private int _timeout = DEFAULT_TIMEOUT_SECONDS;
    private long _maximumCacheSize = DEFAULT_MAX_CACHE_BYTES;

    public NetworkConfiguration() { }

    /// <summary>
    /// Field initializers run first, so the defaults are in place before CopyData runs.
    /// </summary>
    public NetworkConfiguration(NetworkConfiguration other) => CopyData(other);

    /// <summary>How many requests are under way at the same time.</summary>
    public ushort getMaximumOperationNumber() => _maximumOperationNumber;
    public NetworkConfiguration setMaximumOperationNumber(ushort number) => With(_maximumOperationNumber = number);

    /// <summary>In seconds.</summary>
    public int getTimeOut() => _timeout;
    public NetworkConfiguration setTimeout(int seconds) => With(_timeout = seconds);

    /// <summary>In bytes.</summary>
    public long getMaximumCacheSize() => _maximumCacheSize;
    public NetworkConfiguration setMaximumCacheSize(long bytes) => With(_maximumCacheSize = bytes);

    /// <summary>
    /// The assignment in the argument runs before the call; its value is ignored here, and only the
    /// object is handed back for the next setter.
    /// </summary>
    private NetworkConfiguration With<T>(T _) => this;
}
