namespace Zorpa;

/// <summary>
/// Keeps the device's copy of the game's content in step with the server: <see cref="Init"/>, then
/// <see cref="FetchDownloadList"/>, then <see cref="StartDownload(ResourceDownloaderDelegate{DownloadResult}?, ResourceDownloaderDelegate{DownloadingProgress}?)"/>.
/// It lives as long as its scene; the next one goes on where it stopped.
/// </summary>
public interface IResourceDownloader
{
    /// <summary>See <see cref="ResourceConfiguration.variants"/>.</summary>
    List<string> variants { get; set; }

    void Init(ResourceDownloaderInfo info, NetworkStrategy strategy);

    /// <summary>Tells what there is to download, after everything that nobody needs any more was deleted.</summary>
    void FetchDownloadList(ResourceDownloaderDelegate<DownloadListResult>? callback);

    /// <param name="names">Only these bundles, and all data files. Null or empty for all.</param>
    void StartDownload(
        List<string>? names, ResourceDownloaderDelegate<DownloadResult>? downloadCallback,
        ResourceDownloaderDelegate<DownloadingProgress>? downloadingProgressCallback);

    void StartDownload(
        ResourceDownloaderDelegate<DownloadResult>? downloadCallback,
        ResourceDownloaderDelegate<DownloadingProgress>? downloadingProgressCallback);

    /// <summary>The next run begins at once, whatever became of the last ones.</summary>
    void Hurry();

    /// <summary>Forgets the last run, and who listened.</summary>
    void Clear();

    void AddDownloaderReporter(IDownloaderReporter reporter);

    void DeleteAllResources();

    /// <param name="folder">A name inside the game's own folder.</param>
    void SetStoragePath(string folder);

    string GetStoragePath();

    string GetVersion();

    bool IsRunning();
}
