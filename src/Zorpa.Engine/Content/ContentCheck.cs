namespace Zorpa.Engine;

/// <summary>Reads everything there is, so that a test finds every mistake before a player does.</summary>
public static class ContentCheck
{
    /// <summary>All mistakes in the bundles that a host can see, in the order of their files.</summary>
    public static IReadOnlyList<ContentException> Run(Host host) =>
        [.. host.Assets.Bundles.SelectMany(bundle => bundle.ReadAll()).SelectMany(error => error.All)
            .DistinctBy(error => error.Message).OrderBy(error => error.File, StringComparer.Ordinal).ThenBy(error => error.Line)];
}
