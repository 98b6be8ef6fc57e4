using System.Collections;

namespace Zorpa;

/// <summary>Hears every frame how a download is getting on.</summary>
public delegate void DownloaderEventHandler(BaseDownloader downloader);

/// <summary>Brings one file, in as many attempts as it takes. This is what its run sees of it.</summary>
public abstract class BaseDownloader : Component
{
    /// <summary>Where the server has its files.</summary>
    public string URL { get; private set; } = "";

    public ResourceInfo file { get; private set; }
    public DownloadState state { get; protected set; }

    /// <summary>Attempts that have begun.</summary>
    public int currentTry { get; protected set; }

    /// <summary>Those of earlier attempts included.</summary>
    public long totalDownloadedBytes { get; protected set; }

    public float progress => file.size == 0 ? 0 : (float)totalDownloadedBytes / file.size;
    public FileDownloadMetric metric { get; private set; } = null!;
    protected DownloaderEventHandler? callback { get; private set; }

    /// <summary>Begins the first attempt, or the next one.</summary>
    public void StartDownloadAsync() => Run(IEDownloadAsync());

    /// <summary>Once a frame, while it is among those that run.</summary>
    public abstract void UpdateLogic(float dt);

    public abstract void Abort();

    protected abstract IEnumerator IEDownloadAsync();

    protected void Init(string url, ResourceInfo file, FileDownloadMetric metric, DownloaderEventHandler handler) =>
        (URL, this.file, this.metric, callback) = (url, file, metric, handler);

    protected static DownloadError Convert(DownloadState state) => state switch
    {
        DownloadState.FileStreamError or DownloadState.ChecksumError => DownloadError.FileStreamError,
        DownloadState.NoConnection => DownloadError.NoConnection,
        DownloadState.ConnectionTimedOut => DownloadError.ConnectionTimedOut,
        DownloadState.RequestTimedOut => DownloadError.RequestTimeOut,
        DownloadState.Aborted => DownloadError.Aborted,
        DownloadState.Error => DownloadError.UnexpectedError,
        _ => DownloadError.NoError,
    };
}
