namespace Zorpa;

/// <summary>Who reports to the collector of the makers, and where that is.</summary>
public sealed record BrenixConfig
{
    public string appId { get; init; } = "";
    public string userKey { get; init; } = "";
    public string deviceKey { get; init; } = "";
    public string advertisingId { get; init; } = "";
    public string country { get; init; } = "";
    public string? mnc { get; init; }
    public string? mcc { get; init; }

    /// <summary>Without an address everything stays on this device.</summary>
    public string brenixUri { get; init; } = ResourceConst.BRENIX_URI_SANDBOX;
}
