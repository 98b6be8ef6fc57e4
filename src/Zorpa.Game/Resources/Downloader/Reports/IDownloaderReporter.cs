namespace Zorpa;

/// <summary>Hears how the files of a run fare.</summary>
public interface IDownloaderReporter
{
    void OnDownloadStart(List<FileDownloadMetric> metrics);

    /// <summary>After each file that arrived.</summary>
    /// <param name="speed">In bytes a second.</param>
    void OnDownloadProgress(List<FileDownloadMetric> metrics, int speed);

    void OnDownloadEnd(List<FileDownloadMetric> metrics);

    void OnDownloadFailed(FileDownloadMetric metric);
}
