namespace Zorpa.ContentBuild;

/// <summary>Some bars of harmony, and what each part plays to it.</summary>
/// <param name="Line">Where it begins in the score, for messages.</param>
internal sealed record Section(string Name, int Line)
{
    /// <summary>The chords of each bar, which share it evenly.</summary>
    public Chord[][] Harmony { get; set; } = [];

    public Dictionary<string, List<Row>> Rows { get; init; } = [];
}
