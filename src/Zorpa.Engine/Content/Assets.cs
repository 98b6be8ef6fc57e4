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
        Learn<object>("material", file => Read(file, new DataReader(Host, file).Read));
        Learn("material", file => Read(file, new DataReader(Host, file).ReadTemplate));
        Learn("template", file => Read(file, new TemplateReader(Host, file).Read));
        Learn("template", TemplateUses.Read);
        Learn("clips", ClipSet.Read);
        Learn("text", file => file.ReadText());
        Learn("text", file => file.ReadBytes());
        Learn("sound", file => file);
        Learn("bank", SoundBank.Read);
        Learn(BundleIndex.Name, BundleIndex.Read);
    }

    internal Host Host { get; }

    /// <summary>Makes files of a kind readable as T, and as everything derived from T.</summary>
    public void Learn<T>(string kind, Func<AssetFile, T> read) where T : class =>
        _kinds.Add(new AssetKind(kind, typeof(T), read));

    /// <summary>The asset, or null when there is none of that kind and name.</summary>
    public T? Find<T>(string name) where T : class => Find(typeof(T), name) as T;

    internal object? Find(Type type, string name)
    {
        var key = (type, name.ToLowerInvariant());
        if (_added.TryGetValue(key, out var added)) return added;
        if (_language != Host.Language)
        {
            _language = Host.Language;
            _found.Clear();
        }
        if (!_found.TryGetValue(key, out var found)) _found[key] = found = Search(type, key.Item2);
        return found;
    }

    /// <summary>The asset, or an error that names it.</summary>
    public T Load<T>(string name) where T : class =>
        Find<T>(name) ?? throw new FileNotFoundException($"There is no {typeof(T).Name} named \"{name}\" in the content.");

    /// <summary>Adds an asset that was made while the game runs.</summary>
    public void Add<T>(string name, T asset) where T : class => _added[(typeof(T), name.ToLowerInvariant())] = asset;

    /// <summary>Opens a bundle that lies anywhere, for somebody who keeps track of it and closes it.</summary>
    public Bundle Open(string name, Func<Stream> open) => new(this, name, open);

    /// <summary>The asset as it came with the program, whatever was downloaded since; null when there is none.</summary>
    public T? FindBuiltIn<T>(string name) where T : class
    {
        name = name.ToLowerInvariant();
        return (_added.GetValueOrDefault((typeof(T), name)) ?? _builtIn.Find(typeof(T), name, Host.Language)) as T;
    }

    /// <summary>The names of built-in assets that lie directly in a folder, such as "nonassetbundles/message".</summary>
    public IEnumerable<string> BuiltInNames<T>(string folder) where T : class =>
        _builtIn.NamesIn(typeof(T), folder.ToLowerInvariant());

    /// <summary>The names of the folders in a folder that have built-in assets of a kind; with "" the bundles themselves.</summary>
    public IEnumerable<string> BuiltInFolders<T>(string folder) where T : class =>
        _builtIn.FoldersIn(typeof(T), folder.ToLowerInvariant());

    /// <summary>
    /// The names of a bundle's templates that say comesWith="…" with that word, downloaded or not. None is read for it, so
    /// a name can be among them although a newer template has taken its place and says otherwise.
    /// </summary>
    public IEnumerable<string> ComingWith(string word, string bundle) =>
        new[] { _downloaded, _builtIn }.OfType<BundleFolder>().SelectMany(folder => folder.ComingWith(word, bundle, Host.Language))
            .Distinct().Order(StringComparer.Ordinal);

    /// <summary>From now on bundles in this folder answer first, and the built-in ones for what is missing there.</summary>
    /// <param name="open">
    /// For somebody who looks at files before they are opened: gives a bundle by its name, or null, and closes it some day.
    /// </param>
    public void UseDownloads(string folder, Func<string, Bundle?>? open = null)
    {
        Close();
        _downloaded = new BundleFolder(this, folder, open);
    }

    /// <summary>Closes all bundles; who asks again gets what their files hold then. Loaded assets stay good.</summary>
    public void Close() => Close(keepsAtlases: true);

    public void Dispose() => Close(keepsAtlases: false);

    /// <summary>Behaviour data can be of any class, so what is learned later comes first.</summary>
    internal AssetKind? KindOf(Type type) => _kinds.FindLast(kind => kind.Type.IsAssignableFrom(type));

    /// <summary>All there is of a type, for those who help with a name that leads nowhere.</summary>
    internal IEnumerable<string> NamesOf(Type type) =>
        _added.Keys.Where(key => key.Kind == type).Select(key => key.Name)
            .Concat(Bundles.SelectMany(bundle => bundle.NamesOf(type).Select(name => $"{bundle.Name}/{name}")));

    internal IEnumerable<AssetKind> KindsNamed(string name) => _kinds.Where(kind => kind.Name == name);

    internal IEnumerable<Bundle> Bundles => (_downloaded?.All ?? []).Concat(_builtIn.All);

    private T Read<T>(AssetFile file, Func<T> read) => Host.Service<FilesBeingRead>().Read(file, read);

    private void Close(bool keepsAtlases)
    {
        _found.Clear();
        _downloaded?.Close(keepsAtlases);
        _builtIn.Close(keepsAtlases);
    }

    private object? Search(Type type, string name) =>
        _downloaded?.Find(type, name, _language) ?? _builtIn.Find(type, name, _language);
}
