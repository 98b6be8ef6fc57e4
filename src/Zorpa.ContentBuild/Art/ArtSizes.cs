namespace Zorpa.ContentBuild;

/// <summary>How large a picture stands on the screen.</summary>
/// <param name="Scale">Reference pixels for one pixel of the drawing.</param>
/// <param name="Sharpness">Atlas pixels for one reference pixel.</param>
/// <param name="Air">See <see cref="Sprite.Air"/>.</param>
internal readonly record struct ArtSize(float Scale, float Sharpness, float Air = 0);

/// <summary>The sizes of all pictures, by the beginnings of their names.</summary>
internal sealed class ArtSizes
{
    public const string FileName = "art/sizes";

    private readonly SourceFile _source;
    private readonly Dictionary<string, Entry> _entries;

    public ArtSizes(SourceFile source) => (_source, _entries) = (source, RelaxedJson.Read<Dictionary<string, Entry>>(source));

    /// <param name="name">As in "board/bomb_big".</param>
    /// <param name="isSliced">Sliced pictures stand at their own size, so they are never sharper than that.</param>
    public ArtSize Of(string name, bool isSliced)
    {
        var key = _entries.Keys.Where(name.StartsWith).MaxBy(key => key.Length)
            ?? throw new ContentException(_source.Path, 1, $"Nothing here tells how large \"{name}\" is. Add its folder.");
        var entry = _entries[key];
        return isSliced ? new ArtSize(entry.Sliced ?? entry.Scale, 1, entry.Air) : new ArtSize(entry.Scale, entry.Sharpness);
    }

    private sealed record Entry(float Scale, float? Sliced, float Air, float Sharpness = 1);
}
