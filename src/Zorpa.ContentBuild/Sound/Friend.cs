using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>What makes the voice of one of the eight friends.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
internal sealed record Friend
{
    public required string Note { get; init; }

    /// <summary>How much higher the mouth sounds; small mouths are above 1.</summary>
    public double Size { get; init; } = 1;

    /// <summary>Slow speakers are above 1.</summary>
    public double Pace { get; init; } = 1;

    public double Tilt { get; init; } = 1;
    public double[]? Wobble { get; init; }
    public double? Low { get; init; }
    public double Growl { get; init; }
    public double? Breath { get; init; }
    public double? Chorus { get; init; }
}
