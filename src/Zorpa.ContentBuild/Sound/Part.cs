namespace Zorpa.ContentBuild;

/// <summary>Who plays, how loud, and where on the shelf it stands.</summary>
internal sealed record Part(string Name, string Instrument)
{
    public double Level { get; init; }
    public double Pan { get; init; }
    public double Room { get; init; } = 0.2;

    /// <summary>From here chord tones are counted.</summary>
    public int Floor { get; init; } = 60;

    /// <summary>Milliseconds from one note of a chord to the next.</summary>
    public double Strum { get; init; }

    /// <summary>Milliseconds by which it misses the beat at most.</summary>
    public double Loose { get; init; } = 3;
}
