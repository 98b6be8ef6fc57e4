namespace Zorpa.ContentBuild;

/// <summary>A piece of music as it is written down.</summary>
internal sealed class Score(string file)
{
    public string File => file;
    public double Tempo { get; set; } = 120;
    public int Beats { get; set; } = 4;

    /// <summary>Tokens in a beat.</summary>
    public int Steps { get; set; } = 2;

    /// <summary>Where the second half of a beat begins.</summary>
    public double Swing { get; set; } = 0.5;

    public double Loud { get; set; } = -20;
    public Dictionary<string, Part> Parts { get; } = [];
    public Dictionary<string, string[]> Figures { get; } = [];
    public Dictionary<string, Section> Sections { get; } = [];

    /// <summary>Played a single time before the loop.</summary>
    public Section[] Once { get; set; } = [];

    public Section[] Order { get; set; } = [];

    /// <summary>Sections of the loop with which the piece may begin, another one each time.</summary>
    public Section[] Begin { get; set; } = [];

    /// <summary>In samples, from the first beat to the one after the last.</summary>
    public int Length(IEnumerable<Section> sections) =>
        Acoustics.Samples(sections.Sum(section => section.Harmony.Length) * Beats * 60 / Tempo);

    /// <summary>In samples.</summary>
    public int[] Beginnings() =>
        [.. Enumerable.Range(0, Order.Length).Where(i => Begin.Contains(Order[i])).Select(i => Length(Order[..i]))];

    /// <summary>From a place in beats to seconds.</summary>
    public double Seconds(double beats)
    {
        var whole = Math.Floor(beats);
        var share = beats - whole;
        var swung = share < 0.5 ? share * 2 * Swing : Swing + (share - 0.5) * 2 * (1 - Swing);
        return (whole + swung) * 60 / Tempo;
    }
}
