using System.Text.Json;

namespace Zorpa.Engine;

/// <summary>
/// All bundles of one build with what they need of each other. It is an asset itself, so that it can be
/// downloaded first and tell what else to fetch.
/// </summary>
/// <param name="Bundles">Names with the bundles that each refers to directly.</param>
public sealed record BundleIndex(IReadOnlyDictionary<string, IReadOnlyList<string>> Bundles)
{
    /// <summary>Name of the bundle that holds nothing but the index, and of the index inside it.</summary>
    public const string Name = "index";

    /// <summary>The bundles made for one language: "bundles/ui.ja" stands in for "bundles/ui".</summary>
    public IEnumerable<string> Variants => Bundles.Keys.Where(name => Path.GetExtension(name) != "");

    /// <summary>Everything a bundle needs, directly and through others, itself left out.</summary>
    public IReadOnlyList<string> DependenciesOf(string bundle)
    {
        var found = new List<string> { bundle };
        for (var i = 0; i < found.Count; i++)
            found.AddRange(Bundles.GetValueOrDefault(found[i], []).Except(found).ToArray());
        return found[1..];
    }

    public static BundleIndex Read(AssetFile file) =>
        JsonSerializer.Deserialize(file.ReadBytes(), BundleJson.Default.BundleIndex)
        ?? throw new InvalidDataException("The index of the bundles is empty.");

    public void Write(Stream stream) => JsonSerializer.Serialize(stream, this, BundleJson.Default.BundleIndex);
}
