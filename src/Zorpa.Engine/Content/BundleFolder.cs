using System.Text.Json;

namespace Zorpa.Engine;

/// <summary>The bundles below one folder, each opened when first asked for.</summary>
internal sealed class BundleFolder(Assets assets, string folder)
{
    private readonly string _root = Path.GetFullPath(Path.Combine(folder, "bundles")) + Path.DirectorySeparatorChar;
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

    public IEnumerable<Bundle> All => Directory.Exists(_root)
        ? Directory.EnumerateFiles(_root, "*", SearchOption.AllDirectories).Order()
            .Select(file => Open(Path.GetRelativePath(_root, file).Replace('\\', '/'))).OfType<Bundle>()
        : [];

    public void Close()
    {
        foreach (var bundle in _bundles.Values) bundle?.Dispose();
        _bundles.Clear();
    }

    private Bundle? Open(string name)
    {
        if (_bundles.TryGetValue(name, out var known)) return known;
        Bundle? bundle = null;
        try
        {
            if (PathOf(name) is { } path) bundle = assets.Open(name, () => File.Open(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
        }
        catch (Exception error) when (error is IOException or InvalidDataException or JsonException)
        {
            assets.Host.Log.Error(null, $"The bundle \"{name}\" in {_root} is damaged and left out: {error.Message}");
        }
        _bundles.Add(name, bundle);
        return bundle;
    }

    /// <summary>Names come from servers too; one that leads out of the folder is the name of nothing.</summary>
    private string? PathOf(string name)
    {
        var path = Path.GetFullPath(Path.Combine(_root, name));
        return path.StartsWith(_root, StringComparison.Ordinal) && File.Exists(path) ? path : null;
    }
}
