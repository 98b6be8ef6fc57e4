/*
 * Holds the limits that the download manager reads at each use, so a strategy set later also
 * reaches loops already under way.
 */
namespace Zorpa;

/// <summary>The strategy of the downloads in this scene. Until somebody sets one, nothing is downloaded.</summary>
public sealed class ResourceConfig : WeakSingleton<ResourceConfig>
{
    /// <summary>
    /// These start at 0: with no tries a list is never requested, and with no places no waiting
    /// file is started.
    /// </summary>
    public int downloadFileChunkSize { get; private set; }
    public int maxDownloadNumber { get; private set; }
    public byte maxTryCount { get; private set; }
    public int maxRedirectCount { get; private set; }
    public byte connectionTimeOut { get; private set; }
    public byte requestTimeOut { get; private set; }

    public void SetNetworkStrategy(NetworkStrategy strategy)
    {
        (downloadFileChunkSize, maxDownloadNumber) = (strategy.downloadFileChunkSize, strategy.maxDownloadNum);
        (maxTryCount, maxRedirectCount) = (strategy.maxTryCount, strategy.maxRedirectCount);
        (connectionTimeOut, requestTimeOut) = (strategy.connectionTimeOut, strategy.requestTimeOut);
    }
}
