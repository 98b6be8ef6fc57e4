using System.Globalization;
using System.Security.Cryptography;

namespace Zorpa;

/// <summary>The folder of downloaded resources, and the checksums by which its files are known.</summary>
public static class ResourceHelper
{
    private const string DefaultFolder = "ResourceManager";

    /// <summary>A file whose path has this is never deleted.</summary>
    public const string ResourceFilePath = "Resources/DonloadedFiles";

    /// <summary>Stands among the names of files, of which none has a colon.</summary>
    private const string Whole = ":whole";

    /// <summary>What systems say when a disk is full: Windows two ways, and all others.</summary>
    private static readonly int[] DiskFullCodes = [39, 112, 28];

    private static State Current => Host.Current.Service<State>();
    private static Preferences Preferences => Host.Current.Preferences;

    /// <summary>Name of the folder that holds everything downloaded.</summary>
    public static string localStoragePath { get => Current.Folder; set => Current.Folder = value; }

    public static string GetRoot() => Host.Current.Storage.Find(localStoragePath);

    public static string DefaultStoragePath() => Host.Current.Storage.Find(DefaultFolder);

    /// <summary>The game's content is the same on every machine, and carries the name of the first one.</summary>
    public static string GetPlatformName() => ResourceConst.AOS_PLATFORM;

    /// <summary>With exactly one slash between them.</summary>
    public static string CombineURI(string url, string relativePath) =>
        url.EndsWith('/') ? url + relativePath : $"{url}/{relativePath}";

    /// <summary>"WiFi" stands for every network that isn't a carrier's; empty without any.</summary>
    public static string GetActiveNetworkStatus() => Host.Current.Service<NetworkWatch>().Kind;

    /// <summary>Whole milliseconds between two moments, whichever is first.</summary>
    public static long DifferFrom(DateTimeOffset one, DateTimeOffset other) =>
        Math.Abs((one - other).Ticks) / TimeSpan.TicksPerMillisecond;

    public static bool IsDiskFull(Exception? error) => error is IOException && DiskFullCodes.Contains(error.HResult & 0xFFFF);

    /// <summary>Grows whenever a file was replaced or went away.</summary>
    internal static int Changes => Current.Changes;

    /// <summary>0 for a file that is not known.</summary>
    public static uint GetResourceChecksumPref(string name)
    {
        var text = Current.Checksums[KeyOf(name)] = Preferences.Text(KeyOf(name));
        return uint.TryParse(text, CultureInfo.InvariantCulture, out var checksum) ? checksum : 0;
    }

    public static void SetResourceCheckSumPref(string name, uint checksum)
    {
        var text = checksum.ToString(CultureInfo.InvariantCulture);
        if (Preferences.Text(KeyOf(name)) != text) Current.Changes++;
        Current.Checksums[KeyOf(name)] = text;
        Preferences.Set(KeyOf(name), text);
    }

    public static void DeleteResourceChecksumPref(string name)
    {
        Current.Changes++;
        Current.Checksums.Remove(KeyOf(name));
        Preferences.Remove(KeyOf(name));
    }

    /// <summary>Whether a downloaded file is there and holds what the list of its download said.</summary>
    public static bool IsValidFile(string path)
    {
        if (!File.Exists(path)) return false;
        var name = Path.GetRelativePath(GetRoot(), path).Replace(Path.DirectorySeparatorChar, '/');
        return GetResourceChecksumPref(name) is not 0 and var checksum && checksum == CalculateXXHash(path);
    }

    public static uint CalculateXXHash(string path)
    {
        using var file = File.OpenRead(path);
        return ResourceList.ChecksumOf(file);
    }

    public static string CalculateMD5(Stream stream) => Convert.ToHexStringLower(MD5.HashData(stream));

    public static string CalculateMD5(string path)
    {
        using var file = File.OpenRead(path);
        return CalculateMD5(file);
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

    /// <summary>
    /// Half a download is never used, nor one that completes another version of the program: until the rest has arrived, the
    /// game plays with what is built in.
    /// </summary>
    internal static bool IsWhole
    {
        get => Preferences.Text(KeyOf(Whole)) is "" || GetResourceChecksumPref(Whole) == Host.Current.Service<BuiltInLists>().Mark;
        set
        {
            if (value == IsWhole) return;
            SetResourceCheckSumPref(Whole, value ? Host.Current.Service<BuiltInLists>().Mark : 0);
            // Before any file changes.
            Preferences.Save();
        }
    }

    private static string KeyOf(string name) => ResourceConst.ASSETNAME_PREFIX + name;

    private sealed class State
    {
        public string Folder { get; set; } = DefaultFolder;
        public int Changes { get; set; }
        public Dictionary<string, string> Checksums { get; } = [];
    }
}
