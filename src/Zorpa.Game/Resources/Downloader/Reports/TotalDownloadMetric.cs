namespace Zorpa;

/// <summary>How a whole run fares.</summary>
public sealed class TotalDownloadMetric : CommonMetric
{
    public TotalDownloadMetric(CommonMetric common) => Merge(common);

    public string logType { get; set; } = "TOTAL";

    /// <summary>Files that are there, their bytes, and what there is of both.</summary>
    public int fileCurrent { get; set; }
    public long fileCurrentSize { get; set; }
    public int fileTotal { get; set; }
    public long fileTotalSize { get; set; }

    /// <summary>In milliseconds.</summary>
    public int timeElapsed { get; set; }

    /// <summary>Seconds that are left; -1 when nobody knows yet.</summary>
    public int timeEstimated { get; set; }

    /// <summary>In percent.</summary>
    public int progress { get; set; }

    public int resultCode { get; set; }
    public string resultDescription { get; set; } = "";
}
