namespace Zorpa.ContentBuild.Sound;

/// <summary>The recipe of one effect. What it doesn't say, its group says.</summary>
internal sealed record Effect
{
    public required string Group { get; init; }
    public required Layer[] Layers { get; init; }
    public double? Loud { get; init; }
    public double? Room { get; init; }
    public double? Duck { get; init; }

    /// <summary>First and last number of a row that climbs the ladder.</summary>
    public int[]? Steps { get; init; }

    /// <summary>Whether each friend has one of its own.</summary>
    public bool Voices { get; init; }

    /// <summary>Seconds after which it begins again without a seam.</summary>
    public double? Loop { get; init; }
}

/// <summary>Loudness and manners that related effects share.</summary>
internal sealed record EffectGroup
{
    public double Loud { get; init; }
    public double Room { get; init; }

    /// <summary>So many sound at once.</summary>
    public int Most { get; init; }

    /// <summary>Seconds before the same one may start again.</summary>
    public double Rest { get; init; }

    /// <summary>Who gives way when there is no room: the lowest.</summary>
    public int Rank { get; init; }

    /// <summary>How much softer the music is meanwhile, in decibels.</summary>
    public double Duck { get; init; }
}
