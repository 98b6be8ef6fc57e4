/*
 * Holds what fetching and running share: the two sets of files, the progress, the reporters, the
 * callbacks and the transfers. Init comes first, then FetchDownloadList, which fills the sets,
 * then StartDownload, which downloads what they lack. ClearUp is the common way back to an idle
 * state, used before each fetch, by Clear and when the object is destroyed.
 */
namespace Zorpa;

/// <summary>
/// Fetches lists of what the server has, then what differs from the device. Whatever comes to an end in between, the
/// program or the scene, the next fetch goes on from there.
/// </summary>
public sealed partial class ResourceDownloadManager : WeakSingleton<ResourceDownloadManager>, IResourceDownloader
{
    private readonly ResourceSet _bundles = new(
        ResourceConst.RESOURCE_ASSETBUNDLE_FILE_NAME,
        ResourceConst.RDEPLOY_ASSETBUNDLE_REVISION,
        DownloadListError.AssetBundleListFail);

    private readonly ResourceSet _data = new(
        ResourceConst.RESOURCE_NONASSETBUNDLE_FILE_NAME,
        ResourceConst.RDEPLOY_NONASSETBUNDLE_REVISION,
        DownloadListError.NonAssetBundleListFail);

    private readonly DownloadProgressInfo _progress = new();
    private readonly List<IDownloaderReporter> _reporters = [];
    private ResourceDownloaderInfo? _info;
    private Transfers? _transfers;

    public ResourceDownloaderDelegate<DownloadListResult>? OnFetchDownloadCallback { get; set; }
    public ResourceDownloaderDelegate<DownloadResult>? OnDownloadCallback { get; set; }
    public ResourceDownloaderDelegate<DownloadingProgress>? OnDownloadingCallback { get; set; }

    public List<string> variants { get => ResourceConfiguration.variants; set => ResourceConfiguration.variants = value; }

    private static ResourceConfig Config => ResourceConfig.Instance;
    /// <summary>
    /// Made anew at each use, so a changed storage path counts at once.
    /// </summary>
    private static Folder Storage => new(ResourceHelper.GetRoot());
    /// <summary>
    /// Bundles come first, both when lists are fetched and when files are queued.
    /// </summary>
    private ResourceSet[] Sets => [_bundles, _data];

    public void Init(ResourceDownloaderInfo info, NetworkStrategy strategy)
    {
        _info = info;
        Config.SetNetworkStrategy(strategy);
        // The transfers take their limits when they are made, so a new strategy needs new ones.
        _transfers?.Dispose();
        _transfers = new Transfers(Host, strategy.maxDownloadNum, strategy.maxRedirectCount,
            TimeSpan.FromSeconds(strategy.connectionTimeOut), strategy.downloadFileChunkSize);
    }

    /// <summary>
    /// False before Init; afterwards one valid set is enough.
    /// </summary>
    public bool IsReadyToDownload() => _info?.IsValid() ?? false;

    /// <summary>
    /// Unlike ClearUp, this also forgets reporters, callbacks and failed runs, so reporters have to
    /// be added again. What Init set up stays.
    /// </summary>
    public void Clear()
    {
        ClearUp();
        _reporters.Clear();
        _progress.failedRuns = 0;
        (OnFetchDownloadCallback, OnDownloadCallback, OnDownloadingCallback) = (null, null, null);
    }

    public void AddDownloaderReporter(IDownloaderReporter reporter) => _reporters.Add(reporter);

    /// <summary>
    /// Noted checksums stay behind, but IsPresent also compares lengths, and a file that is gone
    /// has -1, so it counts as missing.
    /// </summary>
    public void DeleteAllResources()
    {
        var root = ResourceHelper.GetRoot();
        if (Directory.Exists(root)) Directory.Delete(root, recursive: true);
        Host.Preferences.Remove(ResourceConst.RDEPLOY_ASSETBUNDLE_REVISION);
        Host.Preferences.Remove(ResourceConst.RDEPLOY_NONASSETBUNDLE_REVISION);
    }

    public void SetStoragePath(string folder) => ResourceConfiguration.SetStoragePath(folder);

    public string GetStoragePath() => ResourceConfiguration.GetStoragePath();

    public string GetVersion() => ResourceConst.VERSION;

    public new bool IsRunning() => _progress.isDownloading;

    /// <summary>
    /// Downloaders go before the transfers they were given.
    /// </summary>
    protected override void OnDestroyed()
    {
        ClearUp();
        _transfers?.Dispose();
    }

    /// <summary>Whatever is under way ends here, and what there is of it stays for the next time.</summary>
    private void ClearUp()
    {
        // First, so that no fetch goes on with sets that are emptied below.
        StopRoutines();
        // StartDownload keeps the display awake and EndRun won't be reached any more, so it is
        // released here.
        if (_progress.isDownloading) Host.Display.StaysAwake = false;
        foreach (var set in Sets) set.Begin(null);
        foreach (var downloader in _waiting.Concat(_running)) downloader.Object.Destroy();
        _waiting.Clear();
        _running.Clear();
        _deleted.Clear();
        _metrics.Clear();
        _progress.Clear();
        _isJustFetched = false;
    }
}
