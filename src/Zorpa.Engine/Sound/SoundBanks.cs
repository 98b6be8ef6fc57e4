namespace Zorpa.Engine;

/// <summary>The sound events that can be heard. A bank that was loaded twice has to be unloaded twice.</summary>
public sealed class SoundBanks
{
    /// <summary>Each bank is a bundle of its own, so that it can be downloaded, with this one asset besides its sounds.</summary>
    public const string Folder = "banks", Events = "events";

    private readonly Host _host;
    private readonly Dictionary<string, LoadedBank> _loaded = [];
    private readonly Dictionary<string, Task<Sound?>> _sounds = [];
    private Dictionary<string, string>? _places;

    internal SoundBanks(Host host) => _host = host;

    /// <summary>Loads a bank of the content; false when there is none of that name.</summary>
    public bool Load(string name) => Count(name) || Add(name, _host.Assets.Find<SoundBank>($"{Folder}/{name}/{Events}"), null);

    /// <summary>Loads a bank from anywhere, with the sounds it brings. A later step tells whether that worked.</summary>
    public void Load(string name, Stream file, Action<bool> done)
    {
        var isLoaded = Count(name) || Open(name, file);
        _host.Post(() => done(isLoaded));
    }

    public void Unload(string name)
    {
        if (!_loaded.TryGetValue(name, out var bank) || --bank.Count > 0) return;
        _loaded.Remove(name);
        bank.File?.Dispose();
        // What the other banks still need is read again when it is next heard.
        _sounds.Clear();
    }

    /// <summary>The bank that has an event, loaded or not; null when there is none.</summary>
    public string? BankOf(string name)
    {
        foreach (var (bank, loaded) in _loaded)
            if (loaded.Bank.Events.ContainsKey(name)) return bank;
        return (_places ??= FindPlaces()).GetValueOrDefault(name);
    }

    internal SoundEvent? Find(string name)
    {
        foreach (var loaded in _loaded.Values)
            if (loaded.Bank.Events.TryGetValue(name, out var what)) return what;
        return null;
    }

    /// <summary>A sound that one of the loaded banks brought, or one of the content; null when it can't be heard.</summary>
    /// <param name="isLarge">It takes some milliseconds to read, so this is done meanwhile.</param>
    internal Task<Sound?> Read(string name, bool isLarge)
    {
        if (_sounds.TryGetValue(name, out var known)) return known;
        AssetFile? file = null;
        foreach (var loaded in _loaded.Values) file ??= loaded.File?.Find<AssetFile>(name);
        file ??= _host.Assets.Find<AssetFile>(name);
        var sound = isLarge ? Task.Run(() => Read(name, file)) : Task.FromResult(Read(name, file));
        _host.Track(sound);
        return _sounds[name] = sound;
    }

    private Sound? Read(string name, AssetFile? file)
    {
        try
        {
            return new Sound(file?.ReadBytes() ?? throw new FileNotFoundException("The content has no sound of that name."));
        }
        catch (Exception error)
        {
            _host.Post(() => _host.Log.Error(null, $"\"{name}\" can't be heard. {error.Message}"));
            return null;
        }
    }

    private bool Count(string name)
    {
        if (!_loaded.TryGetValue(name, out var bank)) return false;
        bank.Count++;
        return true;
    }

    private bool Add(string name, SoundBank? bank, Bundle? file)
    {
        if (bank is not null)
        {
            _loaded.Add(name, new LoadedBank(bank, file) { Count = 1 });
            return true;
        }
        _host.Log.Warning(null, $"There is no sound bank \"{name}\".");
        file?.Dispose();
        return false;
    }

    private bool Open(string name, Stream file)
    {
        try
        {
            var bundle = _host.Assets.Open(name, () => file);
            return Add(name, bundle.Find<SoundBank>(Events), bundle);
        }
        catch (Exception error)
        {
            _host.Log.Error(null, $"The sound bank \"{name}\" can't be read: {error.Message}");
            return false;
        }
    }

    private Dictionary<string, string> FindPlaces()
    {
        var places = new Dictionary<string, string>();
        var list = new FileInfo(Path.Combine(_host.Settings.ContentFolder, BundleIndex.Name));
        if (!list.Exists) return places;
        using var bundle = _host.Assets.Open(BundleIndex.Name, list.OpenRead);
        var folder = $"bundles/{Folder}/";
        foreach (var name in bundle.Find<BundleIndex>(BundleIndex.Name)!.Bundles.Keys)
        {
            if (!name.StartsWith(folder, StringComparison.Ordinal)) continue;
            var bank = _host.Assets.Load<SoundBank>($"{Folder}/{name[folder.Length..]}/{Events}");
            foreach (var what in bank.Events.Keys) places.TryAdd(what, bank.Name);
        }
        return places;
    }

    private sealed record LoadedBank(SoundBank Bank, Bundle? File)
    {
        public int Count { get; set; }
    }
}
