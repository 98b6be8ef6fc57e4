namespace Zorpa;

/// <summary>What a run counts.</summary>
public sealed class DownloadProgressInfo
{
    public int totalDownloadNum { get; set; }
    public long totalDownloadSize { get; set; }
    public long finishedDownloadSize { get; set; }

    /// <summary>In bytes a second, measured once a second.</summary>
    public int networkSpeed { get; private set; }

    public bool isDownloading { get; set; }

    /// <summary>Since the speed was last measured.</summary>
    public float deltaTime { get; private set; }

    public long finishedDownloadSizeBefore1Second { get; private set; }
    public List<string> downloadedList { get; } = [];
    public List<DownloadFailInfo> failedDownloadedList { get; } = [];
    public int finishedDownloadNum => downloadedList.Count;

    /// <summary>See <see cref="DownloadResult.failedRuns"/>. It outlives the run.</summary>
    public int failedRuns { get; set; }

    public void AddDownloadSuccessInfo(string name) => downloadedList.Add(name);

    public void AddDownloadFailInfo(string name, DownloadError error) => failedDownloadedList.Add(new DownloadFailInfo(name, error));

    public void CalculateNetworkSpeed(float dt)
    {
        deltaTime += dt;
        // Until a second has passed, what there is has to do.
        if (networkSpeed <= 0 || deltaTime >= 1)
            networkSpeed = (int)((finishedDownloadSize - finishedDownloadSizeBefore1Second) / deltaTime);
        if (deltaTime < 1) return;
        finishedDownloadSizeBefore1Second = finishedDownloadSize;
        deltaTime = 0;
    }

    public void Clear()
    {
        (totalDownloadNum, totalDownloadSize, finishedDownloadSize, finishedDownloadSizeBefore1Second) = (0, 0, 0, 0);
        (networkSpeed, deltaTime, isDownloading) = (0, 0, false);
        downloadedList.Clear();
        failedDownloadedList.Clear();
    }
}
