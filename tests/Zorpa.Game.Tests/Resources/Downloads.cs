/*
 * Puts bundles into the game's download folder and makes the game know them. Add packs and writes
 * a bundle, records its checksum and notes its needs in _index; End writes that index as the
 * bundle "Android" and then starts the loader and the resource list, so it has to follow the last
 * Add. Both build their bytes with Pack, which stands alone.
 */
using System.IO.Compression;
using System.Text;
using System.Xml.Linq;

namespace Zorpa.Tests;

/// <summary>Bundles with content that a test writes itself. Texts that begin with &lt; are templates.</summary>
public sealed class Downloads
{
    private readonly Dictionary<string, string[]> _index = [];

    public static string Folder => ResourceHelper.GetRoot();

    /// <summary>With the checksum that its list tells; <see cref="End"/> makes it known.</summary>
    public void Add(string bundle, string[] needs, params (string Name, string Text)[] files)
    {
        var name = $"bundles/{bundle}";
        new Folder(Folder).Write(name, Pack(files));
        // The checksum is taken from the file on disk, so the bundle must be written before this.
        ResourceHelper.SetResourceCheckSumPref(name, ResourceHelper.CalculateXXHash(Path.Combine(Folder, name)));
        _index[name] = [.. needs.Select(need => $"bundles/{need}")];
    }

    public void End()
    {
        using var json = new MemoryStream();
        new BundleIndex(_index.ToDictionary(item => item.Key, item => (IReadOnlyList<string>)item.Value)).Write(json);
        new Folder(Folder).Write("Android", Pack((BundleIndex.Name, Encoding.UTF8.GetString(json.ToArray()))));
        Assert.True(AssetBundleLoader.Instance.Initialize());
        QuentaResources.InitResourceList();
    }

    /// <summary>The same files give the same bytes.</summary>
    public static byte[] Pack(params (string Name, string Text)[] files)
    {
        using var memory = new MemoryStream();
        using (var archive = new ZipArchive(memory, ZipArchiveMode.Create, leaveOpen: true))
        {
            var manifest = new List<BundledFile>();
            foreach (var (name, text) in files)
            {
                var kind = name == BundleIndex.Name ? name : KindOf(text);
                var bytes = Encoding.UTF8.GetBytes(text);
                manifest.Add(BundledFile.Of(kind, name.ToLowerInvariant(), $"{name}.xml", bytes));
                // Disposed at the end of each round, because a ZipArchive being created allows
                // just one open entry at a time.
                using var entry = Create(manifest[^1].File);
                entry.Write(bytes);
            }
            using var list = Create(BundleManifest.FileName);
            new BundleManifest { Files = manifest }.Write(list);

            Stream Create(string file)
            {
                var entry = archive.CreateEntry(file);
                // Without a fixed time the entry would carry the current one, and equal files
                // would give different bytes and checksums.
                entry.LastWriteTime = new DateTime(2000, 1, 1);
                return entry.Open();
            }
        }
        return memory.ToArray();
    }

    /// <summary>
    /// Plain text is never parsed; text that begins with "&lt;" must be well-formed XML, or Parse
    /// throws.
    /// </summary>
    private static string KindOf(string text) =>
        !text.StartsWith('<') ? "text" : XDocument.Parse(text).Root!.Name == "template" ? "template" : "material";
}
