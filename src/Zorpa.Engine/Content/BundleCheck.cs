using System.IO.Compression;
using System.IO.Hashing;

namespace Zorpa.Engine;

/// <summary>Finds out what a disk damaged, a copy cut off or somebody deleted of the bundles that came with the program.</summary>
public static class BundleCheck
{
    /// <summary>
    /// Names of all that can't be trusted. Every byte is read for it, so no player should have to wait; any thread can do it.
    /// </summary>
    public static IReadOnlyList<string> Run(Host host)
    {
        var folder = host.Settings.ContentFolder;
        if (!IsWhole(Path.Combine(folder, BundleIndex.Name))) return [BundleIndex.Name];
        using var bundle = host.Assets.Open(BundleIndex.Name, () => Open(Path.Combine(folder, BundleIndex.Name)));
        return [.. bundle.Find<BundleIndex>(BundleIndex.Name)!.Bundles.Keys.Where(name => !IsWhole(Path.Combine(folder, name)))];
    }

    private static bool IsWhole(string file)
    {
        try
        {
            using var archive = new ZipArchive(Open(file));
            return archive.Entries.All(IsWhole);
        }
        catch (Exception)
        {
            // A damaged file fails in more ways than anybody can list.
            return false;
        }
    }

    /// <summary>Whoever just unpacks an entry doesn't notice that it has changed.</summary>
    private static bool IsWhole(ZipArchiveEntry entry)
    {
        var sum = new Crc32();
        using var content = entry.Open();
        sum.Append(content);
        return sum.GetCurrentHashAsUInt32() == entry.Crc32;
    }

    /// <summary>The content build may replace a file meanwhile.</summary>
    private static FileStream Open(string file) => new(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
}
