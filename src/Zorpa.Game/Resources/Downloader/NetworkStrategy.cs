namespace Zorpa;

/// <summary>How hard a download may try.</summary>
/// <param name="downloadFileChunkSize">Size in bytes of the pieces in which a file is written.</param>
/// <param name="maxDownloadNum">Files at the same time.</param>
/// <param name="maxTryCount">Attempts for each file and each list.</param>
/// <param name="connectionTimeOut">In seconds.</param>
/// <param name="requestTimeOut">Seconds that a list may take, and that a file may be silent.</param>
public sealed record NetworkStrategy(
    int downloadFileChunkSize, int maxDownloadNum, byte maxTryCount, int maxRedirectCount, byte connectionTimeOut, byte requestTimeOut)
{
    public NetworkStrategy() : this(4096, 1, 3, 32, 10, 10) { }

    public static NetworkStrategy Create(
        int chunkSize, int downloadNum, byte tryCount, int redirectCount, byte connectionTimeOut, byte requestTimeOut) =>
        new(chunkSize, downloadNum, tryCount, redirectCount, connectionTimeOut, requestTimeOut);

    public static NetworkStrategy CreateDefault() => new();
}
