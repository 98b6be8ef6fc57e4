using System.Numerics;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Zorpa.Engine;

/// <summary>What one bundle holds. The content build writes it, <see cref="Bundle"/> reads it.</summary>
public sealed record BundleManifest
{
    public const string FileName = "manifest.json";

    public IReadOnlyList<BundledFile> Files { get; init; } = [];
    public IReadOnlyList<BundledAtlas> Atlases { get; init; } = [];
    public IReadOnlyList<BundledSprite> Sprites { get; init; } = [];

    public static BundleManifest Read(Stream stream) =>
        JsonSerializer.Deserialize(stream, BundleJson.Default.BundleManifest)
        ?? throw new InvalidDataException("The manifest of the bundle is empty.");

    public void Write(Stream stream) => JsonSerializer.Serialize(stream, this, BundleJson.Default.BundleManifest);
}

/// <summary>An asset that is one file: a template, clips, a text.</summary>
/// <param name="Name">Inside the bundle: "ingame_p_pause".</param>
/// <param name="File">Entry of the ZIP file.</param>
/// <param name="Source">The file that a person would edit.</param>
/// <param name="ComesWith">The words of every comesWith="…" in a template, which is found by them without being read.</param>
public sealed partial record BundledFile(string Kind, string Name, string File, string Source, IReadOnlyList<string>? ComesWith = null)
{
    public static BundledFile Of(string kind, string name, string source, ReadOnlySpan<byte> content) =>
        new(kind, name, $"{kind}/{name}", source, kind == "template" ? WordsIn(Encoding.UTF8.GetString(content)) : null);

    /// <summary>One too many does no harm: who finds a template by it goes on to read what it says.</summary>
    private static string[]? WordsIn(string template)
    {
        var words = ComesWithWords().Matches(template).SelectMany(match => match.Groups[1].Value.Split()).ToArray();
        return words.Length == 0 ? null : words;
    }

    [GeneratedRegex("""\bcomesWith\s*=\s*["']([^"']*)["']""")]
    private static partial Regex ComesWithWords();
}

/// <param name="Scale">Atlas pixels per reference pixel.</param>
public sealed record BundledAtlas(string File, float Scale);

/// <param name="Places">Where it lies in the atlases, for displays of one and of two pixels per reference pixel.</param>
public sealed record BundledSprite(
    string Name, Vector2 Size, Vector2 Pivot, Border Border, float Air, IReadOnlyList<SpritePlace> Places);

/// <param name="Atlas">Index of the atlas in the manifest.</param>
/// <param name="Visible">See <see cref="Sprite.Visible"/>.</param>
public sealed record SpritePlace(int Atlas, PixelRect Region, Bounds Visible);

[JsonSourceGenerationOptions(
    IncludeFields = true, IgnoreReadOnlyProperties = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault)]
[JsonSerializable(typeof(BundleManifest))]
[JsonSerializable(typeof(BundleIndex))]
internal sealed partial class BundleJson : JsonSerializerContext;
