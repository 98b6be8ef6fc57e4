/*
 * Builds reports on a run and its files, writes them as JSON to the journal and posts them when an
 * address is configured. Initialize comes first: it fills _common, from which the reports take
 * their sender, and sends what failed while the device was offline. OnDownloadStart then sets the
 * starting time and the queue of percentages, on which OnDownloadProgress and OnDownloadEnd rely.
 * Totals come from ReportTotalMetric, files go through SendFile, and both end in Send. A file that
 * fails without a network stays in _failed and in storage until Initialize runs again.
 */
using System.Net.Http.Headers;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>
/// Tells the makers' collector how a run begins and ends, how a large one gets on, and how some of its files fared. What
/// can't be sent waits in a file.
/// </summary>
public sealed class BrenixReporterImpl : Singleton<BrenixReporterImpl>, IDownloaderReporter, IBrenixReporter
{
    /// <summary>Smaller runs are over before anybody wonders.</summary>
    private const long MidTermSendThreshold = 50 << 20;

    /// <summary>
    /// Limits only the completed files at the end of a run; failed ones are reported without it.
    /// </summary>
    private const int MostFileReports = 10;
    private const string Android = "2";

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly CommonMetric _common = new();

    /// <summary>Percentages at which a large run is still to be reported.</summary>
    private readonly Queue<int> _midTermTrigger = [];

    private BrenixConfig _config = new();
    private List<FileDownloadMetric> _failed = [];
    private DateTimeOffset _startingTime;

    /// <summary>
    /// The numbers go out as resultCode. Callers pass the other three, and ReportTotalMetric alone
    /// chooses Error.
    /// </summary>
    private enum ReportState { Error = -1, Complete = 0, Start = 1, Continue = 2 }

    private bool IsOnline => Host.Service<NetworkWatch>().Kind != "";

    public void Initialize(BrenixConfig config)
    {
        _config = config;
        (_common.userKey, _common.deviceKey, _common.advertisingId) = (config.userKey, config.deviceKey, config.advertisingId);
        (_common.mcc, _common.mnc, _common.numCore) = (config.mcc, config.mnc, Environment.ProcessorCount);
        (_common.deviceName, _common.osVersion) = (OstrelService.DeviceInfo?.Model ?? "", RuntimeInformation.OSDescription);
        (_common.revision, _common.appVersion) = (RevisionText(), BuildSetting.Version);
        _common.sessionId = ResourceHelper.CalculateMD5(new MemoryStream(Encoding.UTF8.GetBytes($"{Guid.NewGuid()}")));
        // This comes last because SendFile copies _common into each report, and would copy
        // unfilled fields before. Old failures therefore go out under the new sessionId.
        SendFailed();
    }

    public void OnDownloadStart(List<FileDownloadMetric> metrics)
    {
        // Other revisions may have been stored since Initialize read them.
        _common.revision = RevisionText();
        _startingTime = Host.Clock.UtcNow;
        var total = ReportTotalMetric(metrics, 0, ReportState.Start);
        Send(total);
        // Percentages that the last run didn't reach would otherwise be reported in this one.
        _midTermTrigger.Clear();
        // The threshold is 52,428,800 bytes, and a run of exactly that size still gets no reports
        // on its way.
        if (total.fileTotalSize <= MidTermSendThreshold) return;
        foreach (var percentage in new[] { 5, 10, 25, 50, 75 }) _midTermTrigger.Enqueue(percentage);
    }

    public void OnDownloadProgress(List<FileDownloadMetric> metrics, int speed)
    {
        if (_midTermTrigger.Count == 0) return;
        var total = ReportTotalMetric(metrics, speed, ReportState.Continue);
        // One call sends one report at most, and only above the mark. A run that resumes at 30
        // percent reports for 5, 10 and 25 in three calls, each with its real progress, then waits
        // until it is past 50.
        if (total.progress <= _midTermTrigger.Peek()) return;
        _midTermTrigger.Dequeue();
        Send(total);
    }

    public void OnDownloadEnd(List<FileDownloadMetric> metrics)
    {
        Send(ReportTotalMetric(metrics, 0, ReportState.Complete));
        var completed = metrics.Where(metric => metric.IsCompleted()).ToArray();
        // Shuffling a copy makes the reported files a random sample, and leaves the caller's list
        // in its order.
        Host.Random.Shuffle(completed);
        foreach (var metric in completed.Take(MostFileReports)) SendFile(metric);
    }

    public void OnDownloadFailed(FileDownloadMetric metric)
    {
        if (IsOnline)
        {
            SendFile(metric);
            return;
        }
        metric.Merge(_common);
        _failed.Add(metric);
        var list = JsonSerializer.SerializeToUtf8Bytes(new FileDownloadMetricList(_failed), GameJson.Default.FileDownloadMetricList);
        Keep(() => Host.Storage.Write(ResourceConst.DOWNLOAD_FAILED_LIST, list));
    }

    private void SendFailed()
    {
        // Without a stored file the return leaves only this lambda, so entries still in memory are
        // sent below. Deleting the file keeps the next Initialize from sending them again.
        Keep(() =>
        {
            if (Host.Storage.Read(ResourceConst.DOWNLOAD_FAILED_LIST) is not { } file) return;
            _failed = JsonSerializer.Deserialize(file, GameJson.Default.FileDownloadMetricList)?.all ?? [];
            Host.Storage.Delete(ResourceConst.DOWNLOAD_FAILED_LIST);
        });
        foreach (var metric in _failed) SendFile(metric);
        _failed = [];
    }

    /// <summary>
    /// Sums up the files at this moment. With 50 of 200 bytes there and a speed of 10, progress is
    /// 25 and timeEstimated 15 seconds. A run of zero bytes skips both, which avoids dividing by
    /// zero.
    /// </summary>
    private TotalDownloadMetric ReportTotalMetric(List<FileDownloadMetric> metrics, int speed, ReportState state)
    {
        var total = new TotalDownloadMetric(_common)
        {
            fileTotal = metrics.Count,
            fileTotalSize = metrics.Sum(metric => metric.fileSize),
            fileCurrent = metrics.Count(metric => metric.IsCompleted()),
            fileCurrentSize = metrics.Sum(metric => metric.fileCurrentSize),
            timeElapsed = (int)ResourceHelper.DifferFrom(_startingTime, Host.Clock.UtcNow),
        };
        var left = total.fileTotalSize - total.fileCurrentSize;
        if (total.fileTotalSize > 0)
        {
            total.progress = (int)Math.Round(100.0 * total.fileCurrentSize / total.fileTotalSize);
            total.timeEstimated = state switch
            {
                ReportState.Start => -1,
                ReportState.Continue when speed >= 1 => (int)(left / speed),
                _ => 0,
            };
        }
        // A run that ends with bytes missing turns from Complete (0) into Error (-1).
        total.resultCode = (int)(state == ReportState.Complete && left != 0 ? ReportState.Error : state);
        return total;
    }

    private void SendFile(FileDownloadMetric metric)
    {
        metric.Merge(_common);
        Send(metric);
    }

    /// <summary>
    /// T selects the JSON metadata, so it has to be the report's own type for its fields to be
    /// written. The result of the post isn't looked at.
    /// </summary>
    private void Send<T>(T metric) where T : CommonMetric
    {
        var json = JsonSerializer.Serialize(metric, GameJson.Of<T>());
        Host.Service<Journal>().Add("downloads", json);
        if (_config.brenixUri == "") return;
        var request = new HttpRequestMessage(HttpMethod.Post, _config.brenixUri) { Content = new StringContent(json) };
        // StringContent would announce text/plain by itself.
        request.Content.Headers.ContentType = new MediaTypeHeaderValue("application/json");
        request.Headers.TryAddWithoutValidation("X-Brenix-App-Id", _config.appId);
        request.Headers.TryAddWithoutValidation("OS-Type", Android);
        request.Headers.TryAddWithoutValidation("Country", _config.country);
        Host.Web.Send(request, Patience);
    }

    /// <summary>The revisions that were fetched last: "12,7", or "12" without any data files.</summary>
    private string RevisionText()
    {
        // A bundle revision that was never stored shows as -1.
        var (bundles, data) = (Host.Preferences.Number(ResourceConst.RDEPLOY_ASSETBUNDLE_REVISION, -1),
            Host.Preferences.Number(ResourceConst.RDEPLOY_NONASSETBUNDLE_REVISION));
        return data > 0 ? $"{bundles},{data}" : $"{bundles}";
    }

    /// <summary>Whatever becomes of a report, the game goes on.</summary>
    private static void Keep(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Debug.LogError(error.Message);
        }
    }
}
