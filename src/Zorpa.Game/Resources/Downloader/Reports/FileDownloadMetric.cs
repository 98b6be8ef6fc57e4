/*
 * Gathers the figures of one file's download, which reporters get in a list or singly when the
 * file fails. StartDownload sets the moment from which SetReceivedFirstTransfer and EndDownload
 * measure, so it has to come first. SetError and SetSuccess settle the outcome separately from the
 * timing. The two sizes and the status are filled in from outside, and IsCompleted and
 * IsProgressed just compare the sizes.
 */
using System.Globalization;
using System.Text.Json.Serialization;

namespace Zorpa;

/// <summary>How one file fared on its way.</summary>
public sealed class FileDownloadMetric : CommonMetric
{
    public string logType { get; set; } = "FILE";
    public string url { get; set; } = "";

    /// <summary>"RESUME" when a part of it was there already, else "NONE".</summary>
    public string strategy { get; set; } = "";

    /// <summary>As the request asked for it.</summary>
    public string range { get; set; } = "";

    public string destinationIp { get; set; } = "";
    public int destinationPort { get; set; }
    public string httpProtocol { get; set; } = "";
    public long fileSize { get; set; }
    public long fileCurrentSize { get; set; }

    /// <summary>Milliseconds to the first byte, and to the last.</summary>
    public long timeStartTransfer { get; set; }
    public long timeTotal { get; set; }

    public int statusCode { get; set; }

    /// <summary>The number of a <see cref="DownloadError"/>.</summary>
    public string clientError { get; set; } = "0";
    public string clientErrorDescription { get; set; } = "";
    public string networkType { get; set; } = "";
    public string contentEncoding { get; set; } = "";

    /// <summary>
    /// The moments and the enum stay out of the JSON, which carries the durations and clientError
    /// in their place.
    /// </summary>
    [JsonIgnore] public DateTimeOffset startTime { get; private set; }
    [JsonIgnore] public DateTimeOffset endTime { get; private set; }
    [JsonIgnore] public DownloadError error { get; private set; }

    private static DateTimeOffset Now => Host.Current.Clock.UtcNow;

    public void StartDownload() =>
        (startTime, timeStartTransfer, networkType) = (Now, 0, ResourceHelper.GetActiveNetworkStatus());

    public void SetReceivedFirstTransfer() => timeStartTransfer = ResourceHelper.DifferFrom(startTime, Now);

    public void EndDownload()
    {
        endTime = Now;
        timeTotal = ResourceHelper.DifferFrom(startTime, endTime);
        networkType = ResourceHelper.GetActiveNetworkStatus();
    }

    /// <summary>
    /// Goes through SetError, so that the number and description of an earlier failed attempt are
    /// overwritten.
    /// </summary>
    public void SetSuccess() => SetError(DownloadError.NoError, "");

    /// <summary>
    /// Sets the enum, its number and the text in one step, so that they can't disagree. The number
    /// is written the same way under every culture.
    /// </summary>
    public void SetError(DownloadError error, string description) =>
        (this.error, clientError, clientErrorDescription) = (error, ((int)error).ToString(CultureInfo.InvariantCulture), description);

    /// <summary>
    /// Also true while both sizes are still 0.
    /// </summary>
    public bool IsCompleted() => fileSize == fileCurrentSize;

    /// <summary>
    /// Of 100 bytes, 40 count as progressed, but neither 0 nor 100 do.
    /// </summary>
    public bool IsProgressed() => fileCurrentSize > 0 && fileCurrentSize != fileSize;

    public string ToStr() =>
        $"[{url}]status={statusCode},type={logType},strategy={strategy},fileSize={fileSize},currentSize={fileCurrentSize},"
        + $"startTime={timeStartTransfer},timeTotal={timeTotal}, clientError={clientError}, networkType={networkType}, "
        + $"contentEncoding={contentEncoding},range={range},httpProtocol={httpProtocol},complete={IsCompleted()}, "
        + $"clientErrorDescription={clientErrorDescription}, destIp={destinationIp}, destPort={destinationPort}";
}
