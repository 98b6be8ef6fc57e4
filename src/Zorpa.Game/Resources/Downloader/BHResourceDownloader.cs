using System.Collections;

namespace Zorpa;

/// <summary>
/// Fetches a file by HTTP into a place of its own, where the next attempt or the next start finds what is there of this very
/// version. The file takes its name only when it is whole.
/// </summary>
public sealed class BHResourceDownloader : BaseDownloader
{
    /// <summary>Where files lie while they are on their way, below the folder of downloads.</summary>
    public const string Unfinished = "Unfinished";

    /// <summary>Seconds before a repeated attempt.</summary>
    private const float RESTART_TIME = 3;

    private Transfers _transfers = null!;
    private string _path = "", _partPath = "";
    private Uri _address = null!;
    private Transfer? _transfer;

    /// <summary>Why the transfer was stopped, if it was.</summary>
    private DownloadState _reason;

    private string _network = "";
    private double _lastProgress;

    private static ResourceConfig Config => ResourceConfig.Instance;
    private string WayToServer => Host.Service<NetworkWatch>().WayTo(_address);

    /// <summary>The name of each version of a file until it is whole.</summary>
    internal static string PartOf(ResourceInfo file) => $"{Unfinished}/{ResourceList.AddressOf(file)}";

    internal void Init(Transfers transfers, string url, ResourceInfo file, FileDownloadMetric metric, DownloaderEventHandler handler)
    {
        Init(url, file, metric, handler);
        _transfers = transfers;
        _address = new Uri(ResourceHelper.CombineURI(url, Uri.EscapeDataString(ResourceList.AddressOf(file)).Replace("%2F", "/")));
        var storage = new Folder(ResourceHelper.GetRoot());
        (_path, _partPath) = (storage.Find(file.fileName), storage.Find(PartOf(file)));
        (metric.url, metric.fileSize, metric.destinationPort) = (_address.AbsoluteUri, file.size, _address.Port);
        IsThere();
    }

    public override void UpdateLogic(float dt)
    {
        if (state == DownloadState.Processing) Watch();
        callback?.Invoke(this);
    }

    public override void Abort() => Stop(DownloadState.Aborted);

    protected override IEnumerator IEDownloadAsync()
    {
        if (++currentTry > Config.maxTryCount)
        {
            state = DownloadState.FatalError;
            yield break;
        }
        state = DownloadState.Idle;
        if (currentTry > 1) yield return Wait.RealSeconds(RESTART_TIME);
        _network = WayToServer;
        if (_network == "")
        {
            End(DownloadState.NoConnection, "Request aborted: connection has been lost");
            yield break;
        }
        // The last attempt may have brought everything, and yet have ended badly.
        if (!IsThere())
        {
            yield return Wait.For(Request());
            if (!TakeOver(_transfer!)) yield break;
        }
        state = DownloadState.CheckingFile;
        metric.EndDownload();
        var checking = Task.Run(Finish);
        yield return Wait.For(checking);
        var (end, description) = checking.GetAwaiter().GetResult();
        if (end == DownloadState.ChecksumError) totalDownloadedBytes = 0;
        End(end, description);
    }

    protected override void OnDestroyed()
    {
        _transfer?.Stop();
        if (_transfer is { Length: 0 } && File.Exists(_partPath)) File.Delete(_partPath);
    }

    /// <summary>What there is of the file counts, whoever brought it.</summary>
    private bool IsThere()
    {
        var part = new FileInfo(_partPath);
        if (!part.Exists) return false;
        totalDownloadedBytes = metric.fileCurrentSize = part.Length;
        return part.Length >= file.size;
    }

    private Task Request()
    {
        state = DownloadState.Processing;
        _lastProgress = Host.Clock.RealTime;
        metric.StartDownload();
        _transfer = _transfers.Start(_address, _partPath, file.size);
        (metric.strategy, metric.range) = _transfer.Kept > 0 ? ("RESUME", $"bytes={_transfer.Kept}-") : ("NONE", "");
        return _transfer.End;
    }

    /// <summary>Gives up what has been silent for too long, or goes over a network that is gone.</summary>
    private void Watch()
    {
        if (_transfer!.Length != totalDownloadedBytes)
        {
            if (metric.timeStartTransfer == 0) metric.SetReceivedFirstTransfer();
            totalDownloadedBytes = metric.fileCurrentSize = _transfer.Length;
            _lastProgress = Host.Clock.RealTime;
        }
        if (WayToServer != _network) Stop(DownloadState.NoConnection);
        else if (Host.Clock.RealTime - _lastProgress > Config.requestTimeOut) Stop(DownloadState.RequestTimedOut);
    }

    /// <summary>The attempt ends with this state once the transfer has.</summary>
    private void Stop(DownloadState reason)
    {
        if (state != DownloadState.Processing) return;
        _reason = reason;
        _transfer!.Stop();
    }

    /// <summary>False when the transfer didn't bring the whole file.</summary>
    private bool TakeOver(Transfer transfer)
    {
        totalDownloadedBytes = metric.fileCurrentSize = transfer.Length;
        metric.statusCode = (int)(transfer.Status ?? 0);
        metric.httpProtocol = transfer.Protocol is { } version ? $"HTTP/{version}" : "";
        metric.contentEncoding = transfer.Encoding;
        if (transfer.State == TransferState.Complete) return true;
        var error = transfer.Error!.Message;
        var (reason, description) = transfer.State switch
        {
            TransferState.Refused => (DownloadState.Error, $"Request was successful but server has sent an error. {error}"),
            TransferState.ConnectionTimedOut => (DownloadState.ConnectionTimedOut, "Connection has timed out"),
            TransferState.NotWritten => (DownloadState.FileStreamError, $"Request aborted: file stream error: {error}"),
            TransferState.Stopped => (_reason, $"Request aborted: {_reason}"),
            _ => (DownloadState.Error, $"Request unexpected error: {error}"),
        };
        End(reason, description);
        return false;
    }

    /// <summary>Any thread can do this. What doesn't match its checksum begins anew.</summary>
    private (DownloadState State, string Description) Finish()
    {
        try
        {
            var checksum = ResourceHelper.CalculateXXHash(_partPath);
            if (checksum == file.checksum)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
                File.Move(_partPath, _path, overwrite: true);
                return (DownloadState.Finished, "");
            }
            File.Delete(_partPath);
            return (DownloadState.ChecksumError,
                $"[ {_partPath} ] File is corrupted. Checksum: {checksum} | Expected: {file.checksum}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return (DownloadState.FileStreamError, error.Message);
        }
    }

    private void End(DownloadState reason, string description)
    {
        state = reason;
        metric.SetError(Convert(reason), description);
    }
}
