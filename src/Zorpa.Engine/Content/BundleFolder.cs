namespace Zorpa.Engine;

/// <summary>The bundles below one folder, each opened when first asked for.</summary>
/// <param name="open">Keeps the open bundles in place of this; null for nobody.</param>
internal sealed class BundleFolder(Assets assets, string path, Func<string, Bundle?>? open = null)
{
    private readonly Folder _folder = new(Path.Combine(path, "bundles"));
    private readonly Dictionary<string, Bundle?> _bundles = [];

    /// <summary>
    /// The bundle of an asset is the longest part of its name that is one. The variant of the language answers first,
    /// and the plain bundle for what the variant leaves out.
    /// </summary>
    public object? Find(Type type, string name, string language)
    {
        for (var end = name.LastIndexOf('/'); end > 0; end = name.LastIndexOf('/', end - 1))
        {
            var (bundle, rest) = (name[..end], name[(end + 1)..]);
            var asset = Open($"{bundle}.{language}")?.Find(type, rest) ?? Open(bundle)?.Find(type, rest);
            if (asset is not null) return asset;
        }
        return null;
    }

    public IEnumerable<Bundle> All => Directory.Exists(_folder.Location)
        ? Directory.EnumerateFiles(_folder.Location, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) != SoundBanks.Listing).Order()
            .Select(file => Open(Path.GetRelativePath(_folder.Location, file).Replace('\\', '/'))).OfType<Bundle>()
        : [];

    /// <summary>Names of what lies directly in a folder, which may be a bundle or a part of one.</summary>
    public IEnumerable<string> NamesIn(Type type, string folder)
    {
        for (var end = folder.Length; end > 0; end = folder.LastIndexOf('/', end - 1))
            if (Open(folder[..end]) is { } bundle)
                return bundle.NamesOf(type).Select(name => $"{bundle.Name}/{name}")
                    .Where(name => name.LastIndexOf('/') == folder.Length && name.StartsWith(folder, StringComparison.Ordinal));
        return [];
    }

    /// <summary>Names of the folders in a folder that have something of a type; with "" the bundles themselves.</summary>
    public IEnumerable<string> FoldersIn(Type type, string folder)
    {
        var start = folder == "" ? 0 : folder.Length + 1;
        return All.SelectMany(bundle => bundle.NamesOf(type).Select(name => $"{bundle.Name}/{name}"))
            .Where(name => name.StartsWith(folder, StringComparison.Ordinal) && (start == 0 || name[start - 1] == '/'))
            .Select(name => name[start..].Split('/')).Where(parts => parts.Length > 1).Select(parts => parts[0]).Distinct();
    }

    /// <summary>The variant of the language can have more of it than the plain bundle.</summary>
    public IEnumerable<string> ComingWith(string word, string bundle, string language) =>
        new[] { Open($"{bundle}.{language}"), Open(bundle) }.OfType<Bundle>().SelectMany(open => open.ComingWith(word));

    public void Close(bool keepsAtlases)
    {
        foreach (var bundle in _bundles.Values) bundle?.Close(keepsAtlases);
        _bundles.Clear();
    }

    private Bundle? Open(string name)
    {
        if (open is not null) return open(name);
        if (_bundles.TryGetValue(name, out var known)) return known;
        Bundle? bundle = null;
        try
        {
            if (_folder.Has(name)) bundle = assets.Open(name, () => OpenFile(name));
        }
        catch (Exception error)
        {
            // A damaged file fails in more ways than anybody can list.
            assets.Host.Log.Error(null, $"The bundle \"{name}\" is left out: {error.Message}");
        }
        _bundles.Add(name, bundle);
        return bundle;
    }

    /// <summary>The content build and downloads may replace a file while it is open.</summary>
    private FileStream OpenFile(string name) =>
        new(_folder.Find(name), FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
}
