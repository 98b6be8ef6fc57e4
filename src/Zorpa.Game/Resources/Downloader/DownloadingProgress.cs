namespace Zorpa;

/// <summary>How far a run is. The same object comes every frame.</summary>
public sealed class DownloadingProgress : IDownloaderResult<DownloadError>
{
    /// <summary>Whoever hears of progress hears of the end elsewhere.</summary>
    public DownloadError error => DownloadError.NoError;

    public bool success => false;
    public long totalDownloadSize { get; private set; }
    public long finishedDownloadSize { get; private set; }
    public int totalDownloadFileNum { get; private set; }
    public int finishedDownloadFileNum { get; private set; }

    /// <summary>In bytes a second.</summary>
    public int networkSpeed { get; private set; }

    public static DownloadingProgress Create(DownloadProgressInfo progress)
    {
        var made = new DownloadingProgress();
        made.Set(progress);
        return made;
    }

    public void Set(DownloadProgressInfo progress)
    {
        totalDownloadSize = progress.totalDownloadSize;
        finishedDownloadSize = progress.finishedDownloadSize;
        totalDownloadFileNum = progress.totalDownloadNum;
        finishedDownloadFileNum = progress.finishedDownloadNum;
        networkSpeed = progress.networkSpeed;
    }
}
