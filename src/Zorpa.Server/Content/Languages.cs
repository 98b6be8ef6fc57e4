using PB.Event;

namespace Zorpa.Backend;

/// <summary>The languages of players, as content names them.</summary>
internal static class Languages
{
    public static IReadOnlyList<string> All { get; } = ["KO", "JA", "TW", "TH", "EN"];

    /// <summary>One of the game's own pictures, which it has in each language.</summary>
    public static IEnumerable<PBEventImage> Pictures(string name) => All.Select(language => new PBEventImage { Lang = language, Img = name });
}
