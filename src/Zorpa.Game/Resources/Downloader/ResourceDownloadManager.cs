namespace Zorpa;

[Later("the work behind the interface")]
public sealed class ResourceDownloadManager : WeakSingleton<ResourceDownloadManager>, IResourceDownloader
{
    public List<string> variants { get => ResourceConfiguration.variants; set => ResourceConfiguration.variants = value; }

    public void Init(ResourceDownloaderInfo info, NetworkStrategy strategy) => ResourceConfig.Instance.SetNetworkStrategy(strategy);

    public void FetchDownloadList(ResourceDownloaderDelegate<DownloadListResult>? callback) =>
        callback?.Invoke(DownloadListResult.CreateError(DownloadListError.NoConnection, null));

    public void StartDownload(
        List<string>? names, ResourceDownloaderDelegate<DownloadResult>? downloadCallback,
        ResourceDownloaderDelegate<DownloadingProgress>? downloadingProgressCallback) =>
        downloadCallback?.Invoke(DownloadResult.Create(new DownloadProgressInfo(), DownloadError.NoError));

    public void StartDownload(
        ResourceDownloaderDelegate<DownloadResult>? downloadCallback,
        ResourceDownloaderDelegate<DownloadingProgress>? downloadingProgressCallback) =>
        StartDownload(null, downloadCallback, downloadingProgressCallback);

    public void Clear() { }

    public void AddDownloaderReporter(IDownloaderReporter reporter) { }

    public void DeleteAllResources() { }

    public void SetStoragePath(string folder) => ResourceConfiguration.SetStoragePath(folder);

    public string GetStoragePath() => ResourceConfiguration.GetStoragePath();

    public string GetVersion() => ResourceConst.VERSION;

    public new bool IsRunning() => false;
}
