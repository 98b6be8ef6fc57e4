namespace Zorpa.Backend;

/// <summary>The languages of players, as content names them.</summary>
internal static class Languages
{
    public static IReadOnlyList<string> All { get; } = ["KO", "JA", "TW", "TH", "EN"];
}
