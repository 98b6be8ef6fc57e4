namespace Zorpa;

/// <summary>How a run ended. Its lists are those of the run, and empty when the next one begins.</summary>
public sealed class DownloadResult(
    long totalSize, long finishedSize, int totalCount, List<string> completed, List<DownloadFailInfo> failed, DownloadError error)
    : IDownloaderResult<DownloadError>
{
    public DownloadError error { get; } = error;

    /// <summary>Everything arrived.</summary>
    public bool success { get; } = totalCount == completed.Count;

    public long totalDownloadSize => totalSize;
    public long finishedDownloadSize => finishedSize;
    public int totalDownloadCount => totalCount;
    public List<string> completedDownloadList => completed;
    public List<DownloadFailInfo> failedDownloadList => failed;

    /// <summary>
    /// How many runs in a row, this one included, didn't bring a single file. Each next one waits longer before it begins;
    /// whoever starts them can ask the player instead.
    /// </summary>
    public int failedRuns { get; init; }

    public static DownloadResult Create(DownloadProgressInfo progress, DownloadError error) =>
        new(progress.totalDownloadSize, progress.finishedDownloadSize, progress.totalDownloadNum,
            progress.downloadedList, progress.failedDownloadedList, error)
        {
            failedRuns = progress.failedRuns,
        };
}
