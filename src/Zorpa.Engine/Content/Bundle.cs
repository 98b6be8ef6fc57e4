using System.IO.Compression;

namespace Zorpa.Engine;

/// <summary>A ZIP file of assets. What was loaded from it stays good when it is closed.</summary>
public sealed class Bundle : IDisposable
{
    private readonly Lock _gate = new();
    private readonly Assets _assets;
    private readonly Func<Stream> _reopen;
    private readonly ZipArchive _archive;
    private readonly BundleManifest _manifest;
    private readonly Dictionary<string, BundledSprite> _sprites;
    private readonly Dictionary<(string Kind, string Name), BundledFile> _files;
    private readonly Dictionary<(Type Kind, string Name), object> _loaded = [];
    private readonly Atlas?[] _atlases;
    private readonly Dictionary<string, byte[]> _kept = [];
    private string _language = "";
    private bool _isClosed;

    internal Bundle(Assets assets, string name, Func<Stream> open)
    {
        (_assets, Name, _reopen, _archive) = (assets, name, open, new ZipArchive(open()));
        using (var stream = Open(BundleManifest.FileName)) _manifest = BundleManifest.Read(stream);
        _sprites = _manifest.Sprites.ToDictionary(sprite => sprite.Name);
        _files = _manifest.Files.ToDictionary(file => (file.Kind, file.Name));
        _atlases = new Atlas?[_manifest.Atlases.Count];
    }

    public string Name { get; }

    /// <summary>The asset, or null when the bundle has none of that kind and name. Letter case plays no part.</summary>
    public T? Find<T>(string name) where T : class => Find(typeof(T), name.ToLowerInvariant()) as T;

    /// <summary>Gives the file free, which may be replaced then. Atlases in use keep their pictures.</summary>
    public void Dispose() => Close(keepsAtlases: true);

    internal void Close(bool keepsAtlases)
    {
        lock (_gate)
        {
            if (keepsAtlases)
                foreach (var (atlas, (file, _)) in _atlases.Zip(_manifest.Atlases))
                    if (atlas is not null && !_kept.ContainsKey(file)) _kept.Add(file, Read(_archive, file));
            _archive.Dispose();
            _isClosed = true;
        }
    }

    internal IEnumerable<string> NamesOf(Type type) => type == typeof(Sprite)
        ? _sprites.Keys
        : _files.Keys.Where(key => key.Kind == _assets.KindOf(type)?.Name).Select(key => key.Name);

    /// <summary>The names of what says comesWith="…" with that word.</summary>
    internal IEnumerable<string> ComingWith(string word) =>
        _manifest.Files.Where(file => file.ComesWith?.Contains(word, StringComparer.OrdinalIgnoreCase) == true).Select(file => file.Name);

    internal object? Find(Type type, string name)
    {
        if (_language != _assets.Host.Language)
        {
            // What was read before may hold pictures of the other language.
            _language = _assets.Host.Language;
            _loaded.Clear();
        }
        if (type == typeof(Sprite)) return FindSprite(name);
        if (_assets.KindOf(type) is not { } kind || !_files.TryGetValue((kind.Name, name), out var file)) return null;
        if (_loaded.TryGetValue((kind.Type, name), out var known)) return known;
        // The variant of a language ("ui.ja") stands in for the plain bundle, also for what its files call their own.
        var plainName = Path.ChangeExtension(Name, null);
        return _loaded[(kind.Type, name)] = kind.Read(new AssetFile($"{plainName}/{name}", file.Source, () => Open(file.File))
        {
            Alone = () => Find(new ZipArchive(_reopen()), file.File),
        });
    }

    /// <summary>Reads all files as everything that they can be read as, and tells what can't be used.</summary>
    internal IEnumerable<ContentException> ReadAll()
    {
        foreach (var file in _manifest.Files)
            foreach (var kind in _assets.KindsNamed(file.Kind))
                if (Check(kind, file) is { } error) yield return error;
    }

    private ContentException? Check(AssetKind kind, BundledFile file)
    {
        try
        {
            Find(kind.Type, file.Name);
            return null;
        }
        catch (Exception error)
        {
            return error as ContentException ?? new ContentException(file.Source, 1, error.Message);
        }
    }

    private Sprite? FindSprite(string name)
    {
        if (_loaded.TryGetValue((typeof(Sprite), name), out var known)) return (Sprite)known;
        if (!_sprites.TryGetValue(name, out var found)) return null;
        var sprite = MakeSprite(found, found.Places[0], finer: MakeSprite(found, found.Places[1]));
        _loaded.Add((typeof(Sprite), name), sprite);
        return sprite;
    }

    private Sprite MakeSprite(BundledSprite found, SpritePlace place, Sprite? finer = null) => new()
    {
        Name = $"{Name}/{found.Name}",
        Size = found.Size,
        Pivot = found.Pivot,
        Border = found.Border,
        Air = found.Air,
        Atlas = AtlasAt(place.Atlas),
        Region = place.Region,
        Visible = place.Visible,
        Finer = finer,
    };

    private Atlas AtlasAt(int index)
    {
        var (file, scale) = _manifest.Atlases[index];
        return _atlases[index] ??= new Atlas(() => Read(file), scale);
    }

    /// <summary>
    /// Any thread may ask, also after closing: an atlas is read whenever somebody needs a texture of it, and a piece of
    /// music a little after it was found.
    /// </summary>
    private byte[] Read(string file)
    {
        lock (_gate)
        {
            if (_kept.TryGetValue(file, out var kept)) return kept;
            if (!_isClosed) return Read(_archive, file);
            using var again = new ZipArchive(_reopen());
            return Read(again, file);
        }
    }

    private MemoryStream Open(string file) => new(Read(file));

    private ZipArchiveEntry Find(ZipArchive archive, string file) =>
        archive.GetEntry(file) ?? throw new InvalidDataException($"The bundle \"{Name}\" has no \"{file}\"; build it again.");

    private byte[] Read(ZipArchive archive, string file)
    {
        var entry = Find(archive, file);
        var bytes = new byte[entry.Length];
        using var packed = entry.Open();
        packed.ReadExactly(bytes);
        return bytes;
    }
}
