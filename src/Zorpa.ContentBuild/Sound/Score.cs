namespace Zorpa.ContentBuild.Sound;

/// <summary>A piece of music as it is written down.</summary>
internal sealed class Score
{
    public double Tempo { get; set; } = 120;
    public int Beats { get; set; } = 4;

    /// <summary>Tokens in a beat.</summary>
    public int Steps { get; set; } = 2;

    /// <summary>Where the second half of a beat begins.</summary>
    public double Swing { get; set; } = 0.5;

    public double Loud { get; set; } = -20;
    public double Shift { get; set; }
    public Dictionary<string, Part> Parts { get; } = [];
    public Dictionary<string, string[]> Figures { get; } = [];
    public Dictionary<string, Section> Sections { get; } = [];

    /// <summary>Played a single time before the loop.</summary>
    public string[] Once { get; set; } = [];

    public string[] Order { get; set; } = [];

    /// <summary>From a place in beats to seconds.</summary>
    public double Seconds(double beats)
    {
        var whole = Math.Floor(beats);
        var share = beats - whole;
        var swung = share < 0.5 ? share * 2 * Swing : Swing + (share - 0.5) * 2 * (1 - Swing);
        return (whole + swung) * 60 / Tempo;
    }
}

/// <summary>Who plays, how loud, and where on the shelf it stands.</summary>
internal sealed record Part(string Name, string Instrument)
{
    public double Level { get; init; }
    public double Pan { get; init; }
    public double Room { get; init; } = 0.2;
    public int Floor { get; init; } = 60;
    public double Strum { get; init; }
    public double Loose { get; init; } = 3;
}

/// <summary>Some bars of harmony, and what each part plays to it.</summary>
internal sealed class Section
{
    public string[] Harmony { get; set; } = [];
    public Dictionary<string, List<Row>> Rows { get; init; } = [];
}

/// <summary>Bars of one part, from one loudness to another; or what another part plays here, moved.</summary>
internal sealed record Row(double From, double To, string[][] Bars, string? Like = null, int Moved = 0);
