/*
 * Holds the fields that reports have in common, and copies them from one instance to another. The
 * reporter fills a single instance and merges it into a file's metric just before that is stored
 * or sent.
 */
using System.Text.Json.Serialization;

namespace Zorpa;

/// <summary>Who reports a download, and on what device.</summary>
public class CommonMetric
{
    /// <summary>
    /// The order of -1 puts these fields before those of derived classes, whose default order is 0.
    /// </summary>
    [JsonPropertyOrder(-1)] public string tag { get; set; } = "TOLVAR";
    [JsonPropertyOrder(-1)] public string userKey { get; set; } = "";
    [JsonPropertyOrder(-1)] public string deviceKey { get; set; } = "";
    [JsonPropertyOrder(-1)] public string advertisingId { get; set; } = "";
    [JsonPropertyOrder(-1)] public string? mcc { get; set; }
    [JsonPropertyOrder(-1)] public string? mnc { get; set; }
    [JsonPropertyOrder(-1)] public int numCore { get; set; }
    [JsonPropertyOrder(-1)] public string deviceName { get; set; } = "";
    [JsonPropertyOrder(-1)] public string sessionId { get; set; } = "";
    [JsonPropertyOrder(-1)] public string revision { get; set; } = "";
    [JsonPropertyOrder(-1)] public string osVersion { get; set; } = "";
    [JsonPropertyOrder(-1)] public string appVersion { get; set; } = "";
    [JsonPropertyOrder(-1)] public string tolvarVersion { get; set; } = ResourceConst.VERSION;

    /// <summary>
    /// Overwrites all these fields, even with null or empty values. A field added to the class has
    /// to be added here too, or merged reports keep its default.
    /// </summary>
    public void Merge(CommonMetric common)
    {
        (tag, userKey, deviceKey, advertisingId) = (common.tag, common.userKey, common.deviceKey, common.advertisingId);
        (mcc, mnc, numCore, deviceName) = (common.mcc, common.mnc, common.numCore, common.deviceName);
        (sessionId, revision, osVersion) = (common.sessionId, common.revision, common.osVersion);
        (appVersion, tolvarVersion) = (common.appVersion, common.tolvarVersion);
    }
}
