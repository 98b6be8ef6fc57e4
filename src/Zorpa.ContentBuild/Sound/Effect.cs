using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>The recipe of one effect. What it doesn't say, its group says.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
internal sealed record Effect
{
    /// <summary>For the reader.</summary>
    public string About { get; init; } = "";

    public required string Group { get; init; }
    public required Layer[] Layers { get; init; }
    public double? Loud { get; init; }
    public double? Room { get; init; }
    public float? Duck { get; init; }

    /// <summary>First and last number of a row that climbs the ladder.</summary>
    public int[]? Steps { get; init; }

    /// <summary>Whether each friend has one of its own.</summary>
    public bool Voices { get; init; }

    /// <summary>Seconds after which it begins again without a seam.</summary>
    public double? Loop { get; init; }
}
