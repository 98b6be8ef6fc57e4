/*
 * Runs the downloads of what is missing. StartDownload makes a downloader for each missing file
 * and queues it in _waiting; from then on OnUpdate moves them into _running as places come free.
 * Each downloader reports back through OnChanged, which takes it out of _running for good or
 * queues it again. Once both collections are empty, EndRun settles the result and tells the
 * reporters and then the callback.
 */
namespace Zorpa;

/// <summary>Downloading what is missing.</summary>
public sealed partial class ResourceDownloadManager
{
    /// <summary>Seconds before a run that follows one without any success; twice as long each time, up to the longest.</summary>
    private const float Rest = 3, LongestRest = 60;

    private readonly Queue<BaseDownloader> _waiting = [];
    private readonly List<BaseDownloader> _running = [];
    private readonly List<FileDownloadMetric> _metrics = [];
    private readonly DownloadingProgress _progressResult = new();
    /// <summary>
    /// Bytes of the files finished in this run, whose downloaders are gone and can't be asked any
    /// more.
    /// </summary>
    private long _finishedSize;
    /// <summary>
    /// Seconds until the first file may start.
    /// </summary>
    private float _rest;

    public void StartDownload(
        List<string>? names, ResourceDownloaderDelegate<DownloadResult>? downloadCallback,
        ResourceDownloaderDelegate<DownloadingProgress>? downloadingProgressCallback)
    {
        // The answer goes to the callback of the run under way; the callbacks passed in here are
        // not kept.
        if (_progress.isDownloading)
        {
            OnDownloadCallback?.Invoke(DownloadResult.Create(_progress, DownloadError.AlreadyRunning));
            return;
        }
        (OnDownloadCallback, OnDownloadingCallback) = (downloadCallback, downloadingProgressCallback);
        _metrics.Clear();
        _finishedSize = 0;
        GenerateDownloadList(names ?? []);
        // Comes before the first file changes. With nothing missing the mark stays, and the run
        // still starts, to end at the next update with its callback.
        if (_progress.totalDownloadNum > 0) ResourceHelper.IsWhole = false;
        foreach (var set in Sets)
            foreach (var file in set.Missing) _waiting.Enqueue(CreateDownloader(set.Deploy!.ResourceUri, file));
        // The rest is 3 seconds after one failed run, 6 after two and 48 after five; after six it
        // would be 96 and is cut to 60.
        _rest = _progress.failedRuns == 0 ? 0 : Math.Min(LongestRest, Rest * MathF.Pow(2, _progress.failedRuns - 1));
        Host.Display.StaysAwake = true;
        _progress.isDownloading = true;
        foreach (var reporter in _reporters) reporter.OnDownloadStart(_metrics);
    }

    public void StartDownload(
        ResourceDownloaderDelegate<DownloadResult>? downloadCallback,
        ResourceDownloaderDelegate<DownloadingProgress>? downloadingProgressCallback) =>
        StartDownload(null, downloadCallback, downloadingProgressCallback);

    /// <summary>
    /// Takes effect at the next StartDownload; a rest already being counted down goes on.
    /// </summary>
    public void Hurry() => _progress.failedRuns = 0;

    /// <summary>Ends the attempts under way; each file gets its next one.</summary>
    public void StopAllDownloaders()
    {
        foreach (var downloader in _running) downloader.Abort();
    }

    protected override void OnUpdate()
    {
        if (!_progress.isDownloading) return;
        CheckWaitingResource(Clock.StepSeconds);
        _progress.CalculateNetworkSpeed(Clock.StepSeconds);
    }

    private BHResourceDownloader CreateDownloader(string url, ResourceInfo file)
    {
        var metric = new FileDownloadMetric();
        _metrics.Add(metric);
        var downloader = new SceneObject("Downloader").Add<BHResourceDownloader>();
        downloader.Init(_transfers!, url, file, metric, OnChanged);
        return downloader;
    }

    private void CheckWaitingResource(float dt)
    {
        // Backwards, because a downloader that ends during its update is removed from the list by
        // OnChanged.
        for (var i = _running.Count - 1; i >= 0; i--) _running[i].UpdateLogic(dt);
        // Waiting ones count too, as one that was queued again may have part of its file. With 100
        // bytes finished, 30 in running and 10 in waiting downloaders, it is 140.
        _progress.finishedDownloadSize = _finishedSize + _running.Concat(_waiting).Sum(downloader => downloader.totalDownloadedBytes);
        _progressResult.Set(_progress);
        OnDownloadingCallback?.Invoke(_progressResult);
        // Once this is used up, each update starts at most one file, until maxDownloadNumber are
        // running.
        _rest -= dt;
        if (_waiting.Count == 0 && _running.Count == 0) EndRun();
        else if (_rest <= 0 && _running.Count < Config.maxDownloadNumber && _waiting.TryDequeue(out var next))
        {
            // Added before it starts, so that OnChanged finds it here even if it ends at once.
            _running.Add(next);
            next.StartDownloadAsync();
        }
    }

    private void EndRun()
    {
        Conclude();
        _progress.isDownloading = false;
        // One finished file is enough to count as a gain, and so is a run that had nothing to do.
        // Only a run in which files were missing and none arrived makes the next rest longer.
        var hasGained = _progress.finishedDownloadNum > 0 || _progress.totalDownloadNum == 0;
        _progress.failedRuns = hasGained ? 0 : _progress.failedRuns + 1;
        Host.Display.StaysAwake = false;
        foreach (var reporter in _reporters) reporter.OnDownloadEnd(_metrics);
        // Last, because whoever hears of it may start the next run.
        OnDownloadCallback?.Invoke(DownloadResult.Create(_progress, DownloadError.NoError));
    }

    /// <summary>
    /// Called by a downloader when its state changes. The first three states leave it in _running;
    /// all others take it out at the end.
    /// </summary>
    private void OnChanged(BaseDownloader downloader)
    {
        var name = downloader.file.fileName;
        switch (downloader.state)
        {
            case DownloadState.Idle or DownloadState.Processing or DownloadState.CheckingFile:
                return;
            case DownloadState.Finished:
                // From here on IsPresent knows the file, so a later run doesn't fetch it again.
                ResourceHelper.SetResourceCheckSumPref(name, downloader.file.checksum);
                _progress.AddDownloadSuccessInfo(name);
                // The file's bytes move over to this sum as its downloader leaves _running, so
                // they are counted once.
                _finishedSize += downloader.file.size;
                downloader.Object.Destroy();
                foreach (var reporter in _reporters) reporter.OnDownloadProgress(_metrics, _progress.networkSpeed);
                break;
            case DownloadState.FatalError:
                _progress.AddDownloadFailInfo(name, downloader.metric.error);
                downloader.Object.Destroy();
                foreach (var reporter in _reporters) reporter.OnDownloadFailed(downloader.metric);
                break;
            // Goes to the back of the queue with its object and metric, behind files that have not
            // had a turn. No count of tries is kept here.
            default:
                _waiting.Enqueue(downloader);
                break;
        }
        _running.Remove(downloader);
    }
}
