using System.IO.Compression;

namespace Zorpa.Engine;

/// <summary>The sound events that can be heard. A bank that was loaded twice has to be unloaded twice.</summary>
public sealed class SoundBanks
{
    /// <summary>Each bank is a bundle of its own, so that it can be downloaded, with this one asset besides its sounds.</summary>
    public const string Folder = "banks", Events = "events";

    /// <summary>What tells the events of a bank lies beside it as a plain file with this ending.</summary>
    public const string Listing = ".txt";

    private readonly Host _host;
    private readonly Dictionary<string, LoadedBank> _loaded = [];
    private readonly Dictionary<string, Task<Sound?>> _sounds = [];
    private string _long = "";

    internal SoundBanks(Host host) => _host = host;

    /// <summary>Loads a bank of the content; false when there is none of that name.</summary>
    public bool Load(string name) => Count(name) || Add(name, _host.Assets.Find<SoundBank>($"{Folder}/{name}/{Events}"), null);

    /// <summary>
    /// Loads a bank from anywhere, with the sounds it brings. False when the file can't be read; else a later step tells
    /// whether there was a bank in it.
    /// </summary>
    public bool Load(string name, Stream file, Action<bool> done)
    {
        var isLoaded = Count(name);
        if (!isLoaded)
        {
            if (Open(name, file) is not { } bundle) return false;
            isLoaded = Add(name, Read(name, bundle), bundle);
        }
        _host.Post(() => done(isLoaded));
        return true;
    }

    /// <summary>False when no such bank is loaded.</summary>
    public bool Unload(string name)
    {
        if (!_loaded.TryGetValue(name, out var bank)) return false;
        if (--bank.Count > 0) return true;
        _loaded.Remove(name);
        bank.File?.Dispose();
        // What the other banks still need is read again when it is next heard.
        _sounds.Clear();
        return true;
    }

    internal SoundEvent? Find(string name)
    {
        foreach (var loaded in _loaded.Values)
            if (loaded.Bank.Events.TryGetValue(name, out var what)) return what;
        return null;
    }

    /// <summary>A sound that one of the loaded banks brought, or one of the content; null when it can't be heard.</summary>
    /// <param name="isLong">Only its beginning is read, meanwhile, and kept until the next such sound; the rest while it plays.</param>
    internal Task<Sound?> Read(string name, bool isLong)
    {
        if (_sounds.TryGetValue(name, out var known)) return known;
        if (isLong)
        {
            _sounds.Remove(_long);
            _long = name;
        }
        AssetFile? file = null;
        foreach (var loaded in _loaded.Values) file ??= loaded.File?.Find<AssetFile>(name);
        // What came with a bank lies in a file that nobody else can open.
        var alone = file is null && isLong ? _host.Assets.Find<AssetFile>(name)?.Alone : null;
        file ??= _host.Assets.Find<AssetFile>(name);
        var sound = isLong ? Task.Run(() => Read(name, file, alone)) : Task.FromResult(Read(name, file));
        _host.Track(sound);
        return _sounds[name] = sound;
    }

    private Sound? Read(string name, AssetFile? file, Func<ZipArchiveEntry>? alone = null)
    {
        try
        {
            return alone is not null ? Sound.Open(alone) : new Sound(file?.ReadBytes() ?? throw new FileNotFoundException("The content has no sound of that name."));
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

    private Bundle? Open(string name, Stream file) => Try(name, () => _host.Assets.Open(name, () => file));

    private SoundBank? Read(string name, Bundle file) => Try(name, () => file.Find<SoundBank>(Events));

    /// <summary>A damaged file fails in more ways than anybody can list.</summary>
    private T? Try<T>(string name, Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (Exception error)
        {
            _host.Log.Error(null, $"The sound bank \"{name}\" can't be read: {error.Message}");
            return null;
        }
    }

    private sealed record LoadedBank(SoundBank Bank, Bundle? File)
    {
        public int Count { get; set; }
    }
}
