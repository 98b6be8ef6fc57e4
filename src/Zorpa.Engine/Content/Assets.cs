namespace Zorpa.Engine;

/// <summary>
/// Everything that content made, by kind and name ("interface/panel"). Letter case plays no part in names.
/// </summary>
public sealed class Assets : IDisposable
{
    private readonly Dictionary<(Type Kind, string Name), object> _added = [];
    private readonly Dictionary<(Type Kind, string Name), object?> _found = [];
    private readonly List<AssetKind> _kinds = [];
    private readonly BundleFolder _builtIn;
    private BundleFolder? _downloaded;
    private string _language = "";

    internal Assets(Host host)
    {
        Host = host;
        _builtIn = new BundleFolder(this, host.Settings.ContentFolder);
        Learn("clips", ClipSet.Read);
        Learn("text", file => file.ReadText());
        Learn("text", file => file.ReadBytes());
        Learn(BundleIndex.Name, BundleIndex.Read);
    }

    internal Host Host { get; }

    /// <summary>Atlases are there for one and for two pixels per reference pixel; the smaller one that suffices is used.</summary>
    internal bool NeedsFineAtlases => Host.Display.Size is { X: > 640, Y: > 1136 };

    /// <summary>Makes files of a kind readable as T, and as everything derived from T.</summary>
    public void Learn<T>(string kind, Func<AssetFile, T> read) where T : class => _kinds.Add(new AssetKind(kind, typeof(T), read));

    /// <summary>The asset, or null when there is none of that kind and name.</summary>
    public T? Find<T>(string name) where T : class
    {
        var key = (typeof(T), name.ToLowerInvariant());
        if (_added.TryGetValue(key, out var added)) return (T)added;
        if (_language != Host.Language)
        {
            _language = Host.Language;
            _found.Clear();
        }
        if (!_found.TryGetValue(key, out var found)) _found[key] = found = Search(typeof(T), key.Item2);
        return found as T;
    }

    /// <summary>The asset, or an error that names it.</summary>
    public T Load<T>(string name) where T : class =>
        Find<T>(name) ?? throw new FileNotFoundException($"There is no {typeof(T).Name} named \"{name}\" in the content.");

    /// <summary>Adds an asset that was made while the game runs.</summary>
    public void Add<T>(string name, T asset) where T : class => _added[(typeof(T), name.ToLowerInvariant())] = asset;

    /// <summary>Opens a bundle that lies anywhere, for somebody who keeps track of it and closes it.</summary>
    public Bundle Open(string name, Func<Stream> open) => new(this, name, open);

    /// <summary>From now on bundles in this folder answer first, and the built-in ones for what is missing there.</summary>
    public void UseDownloads(string folder)
    {
        Close();
        _downloaded = new BundleFolder(this, folder);
    }

    /// <summary>Closes all bundles; who asks again gets what their files hold then. Loaded assets stay good.</summary>
    public void Close() => Close(keepsAtlases: true);

    public void Dispose() => Close(keepsAtlases: false);

    internal AssetKind? KindOf(Type type) => _kinds.Find(kind => kind.Type.IsAssignableFrom(type));

    private void Close(bool keepsAtlases)
    {
        _found.Clear();
        _downloaded?.Close(keepsAtlases);
        _builtIn.Close(keepsAtlases);
    }

    private object? Search(Type type, string name) =>
        _downloaded?.Find(type, name, _language) ?? _builtIn.Find(type, name, _language);
}
