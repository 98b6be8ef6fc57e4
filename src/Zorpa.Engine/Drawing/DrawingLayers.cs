using System.Collections.Frozen;

namespace Zorpa.Engine;

/// <summary>The layers of the whole world, back to front, as content/drawing_layers.txt lists them.</summary>
public static class DrawingLayers
{
    public const string Default = "Default";

    private static readonly string[] Listed = Read();

    private static readonly FrozenDictionary<string, int> Places =
        Listed.Select((name, index) => KeyValuePair.Create(name, index)).ToFrozenDictionary();

    public static IReadOnlyList<string> Names => Listed;

    public static bool Has(string name) => Places.ContainsKey(name);

    public static int IndexOf(string name) => Places.TryGetValue(name, out var index)
        ? index
        : throw new ArgumentException($"There is no drawing layer \"{name}\"; content/drawing_layers.txt lists them.");

    /// <summary>The twin of a layer that lies further in front: "High" + "Bubble". A layer without that twin stays.</summary>
    public static string Raise(string name, string prefix) => name != "" && Has(prefix + name) ? prefix + name : name;

    /// <summary>The layer that a twin was made from; any other stays.</summary>
    public static string Lower(string name, string prefix) =>
        name.StartsWith(prefix, StringComparison.Ordinal) && Has(name[prefix.Length..]) ? name[prefix.Length..] : name;

    private static string[] Read()
    {
        using var file = typeof(DrawingLayers).Assembly.GetManifestResourceStream("drawing_layers.txt")!;
        using var reader = new StreamReader(file);
        return
        [
            .. reader.ReadToEnd()
                .Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
                .Where(line => !line.StartsWith('#')),
        ];
    }
}
