/*
 * Writes the course of a run as text into the journal of downloads. Two sets remember which files
 * were already announced, since progress is told again and again, and they are emptied when a run
 * starts and ends.
 */
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Tells people how downloads fare, each file once when it begins and once when it is there.</summary>
public sealed class ConsoleReporter : IDownloaderReporter
{
    private readonly HashSet<FileDownloadMetric> _progressFiles = [];
    private readonly HashSet<FileDownloadMetric> _completedFiles = [];

    public void OnDownloadStart(List<FileDownloadMetric> metrics)
    {
        Forget();
        Log($"[DownloadStart] downloadFile = {metrics.Count}");
    }

    public void OnDownloadProgress(List<FileDownloadMetric> metrics, int speed)
    {
        Log($"[Speed] {speed}");
        foreach (var metric in metrics)
        {
            // Add returns false for a file that is known, so the check falls through to
            // completion. A file gets one line at most in each call.
            if (metric.IsProgressed() && _progressFiles.Add(metric)) Log($"[Downloading]{metric.ToStr()}");
            else if (metric.IsCompleted() && _completedFiles.Add(metric)) Log($"[Complete]{metric.ToStr()}");
        }
    }

    public void OnDownloadEnd(List<FileDownloadMetric> metrics)
    {
        Log(string.Join('\n', metrics.Select(metric => metric.ToStr()).Prepend("[Download Result]")));
        // Lets go of the finished run's metrics, which the sets would otherwise hold until the
        // next start.
        Forget();
    }

    public void OnDownloadFailed(FileDownloadMetric metric) => Log($"[FAIL]{metric.ToStr()}");

    private void Forget()
    {
        _progressFiles.Clear();
        _completedFiles.Clear();
    }

    private static void Log(string text) => Host.Current.Service<Journal>().Add("downloads", text);
}
