using System.Globalization;
using System.IO.Hashing;

namespace Zorpa;

/// <summary>The folder of downloaded resources, and the checksums by which its files are known.</summary>

public static class ResourceHelper
{
    private const string DefaultFolder = "ResourceManager";

    private static State Current => Host.Current.Service<State>();
    private static Preferences Preferences => Host.Current.Preferences;

    /// <summary>Name of the folder that holds everything downloaded.</summary>
    public static string localStoragePath { get => Current.Folder; set => Current.Folder = value; }

    public static string GetRoot() => Host.Current.Storage.Find(localStoragePath);

    public static string DefaultStoragePath() => Host.Current.Storage.Find(DefaultFolder);

    /// <summary>The game's content is the same on every machine, and carries the name of the first one.</summary>
    public static string GetPlatformName() => ResourceConst.AOS_PLATFORM;

    /// <summary>"WiFi" stands for every network that isn't a carrier's; empty without any.</summary>
    public static string GetActiveNetworkStatus() => WebRequestHelper.GetNetworkKind();

    /// <summary>Whole milliseconds between two moments, whichever is first.</summary>
    public static long DifferFrom(DateTimeOffset one, DateTimeOffset other) => Math.Abs((one - other).Ticks) / TimeSpan.TicksPerMillisecond;

    /// <summary>0 for a file that is not known.</summary>
    public static uint GetResourceChecksumPref(string name)
    {
        var text = Current.Checksums[KeyOf(name)] = Preferences.Text(KeyOf(name));
        return uint.TryParse(text, CultureInfo.InvariantCulture, out var checksum) ? checksum : 0;
    }

    public static void SetResourceCheckSumPref(string name, uint checksum)
    {
        var text = checksum.ToString(CultureInfo.InvariantCulture);
        Current.Checksums[KeyOf(name)] = text;
        Preferences.Set(KeyOf(name), text);
    }

    public static void DeleteResourceChecksumPref(string name)
    {
        Current.Checksums.Remove(KeyOf(name));
        Preferences.Remove(KeyOf(name));
    }

    /// <summary>Whether a downloaded file is there and holds what the list of its download said.</summary>
    public static bool IsValidFile(string path)
    {
        if (!File.Exists(path)) return false;
        var name = Path.GetRelativePath(GetRoot(), path).Replace(Path.DirectorySeparatorChar, '/');
        return GetResourceChecksumPref(name) == CalculateXXHash(path);
    }

    public static uint CalculateXXHash(string path)
    {
        var hash = new XxHash32();
        using var file = File.OpenRead(path);
        hash.Append(file);
        return hash.GetCurrentHashAsUInt32();
    }

    /// <summary>Lets the next download fetch a file again.</summary>
    public static void ClearFile(string name)
    {
        if (Current.Checksums.ContainsKey(KeyOf(name))) Preferences.Set(KeyOf(name), "0");
    }

    public static void Clear()
    {
        foreach (var key in Current.Checksums.Keys) Preferences.Set(key, "0");
    }

    /// <summary>Puts all known checksums back after the preferences were wiped.</summary>
    public static void Reload()
    {
        foreach (var (key, checksum) in Current.Checksums) Preferences.Set(key, checksum);
    }

    private static string KeyOf(string name) => ResourceConst.ASSETNAME_PREFIX + name;

    private sealed class State
    {
        public string Folder { get; set; } = DefaultFolder;
        public Dictionary<string, string> Checksums { get; } = [];
    }
}
