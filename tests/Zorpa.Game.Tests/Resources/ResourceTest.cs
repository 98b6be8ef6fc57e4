using System.IO.Compression;
using System.Text;
using System.Xml.Linq;

namespace Zorpa.Tests;

/// <summary>The game with content that a test writes itself: some came with the program, some was downloaded.</summary>
public abstract class ResourceTest : GameTest
{
    private readonly Dictionary<string, string[]> _index = [];

    protected ResourceTest() : base(Settings()) => Root = new Folder(Host.Settings.StorageFolder);

    protected Folder Root { get; }

    protected string DownloadFolder => ResourceHelper.GetRoot();

    /// <summary>A bundle that came with the program. Texts that begin with &lt; are templates.</summary>
    protected void BuiltIn(string bundle, params (string Name, string Text)[] files) =>
        new Folder(Host.Settings.ContentFolder).Write($"bundles/{bundle}", Pack(files));

    /// <summary>A bundle with the checksum that its list tells; <see cref="EndDownload"/> makes it known.</summary>
    protected void Download(string bundle, string[] needs, params (string Name, string Text)[] files)
    {
        var name = $"bundles/{bundle}";
        new Folder(DownloadFolder).Write(name, Pack(files));
        ResourceHelper.SetResourceCheckSumPref(name, ResourceHelper.CalculateXXHash(Path.Combine(DownloadFolder, name)));
        _index[name] = [.. needs.Select(need => $"bundles/{need}")];
    }

    protected void EndDownload()
    {
        using var json = new MemoryStream();
        new BundleIndex(_index.ToDictionary(item => item.Key, item => (IReadOnlyList<string>)item.Value)).Write(json);
        new Folder(DownloadFolder).Write("Android", Pack((BundleIndex.Name, Encoding.UTF8.GetString(json.ToArray()))));
        Assert.True(AssetBundleLoader.Instance.Initialize());
        QuentaResources.InitResourceList();
    }

    private static HostSettings Settings()
    {
        var folder = Path.Combine(Path.GetTempPath(), $"zorpa-{Guid.NewGuid():N}");
        return new HostSettings
        {
            Assemblies = [typeof(Game).Assembly, typeof(ResourceTest).Assembly],
            StorageFolder = folder,
            ContentFolder = Path.Combine(folder, "content"),
        };
    }

    private static byte[] Pack(params (string Name, string Text)[] files)
    {
        using var memory = new MemoryStream();
        using (var archive = new ZipArchive(memory, ZipArchiveMode.Create, leaveOpen: true))
        {
            var manifest = new List<BundledFile>();
            foreach (var (name, text) in files)
            {
                var kind = name == BundleIndex.Name ? name : KindOf(text);
                manifest.Add(new BundledFile(kind, name.ToLowerInvariant(), $"{kind}/{name}", $"{name}.xml"));
                using var entry = archive.CreateEntry($"{kind}/{name}").Open();
                entry.Write(Encoding.UTF8.GetBytes(text));
            }
            using var list = archive.CreateEntry(BundleManifest.FileName).Open();
            new BundleManifest { Files = manifest }.Write(list);
        }
        return memory.ToArray();
    }

    private static string KindOf(string text) =>
        !text.StartsWith('<') ? "text" : XDocument.Parse(text).Root!.Name == "template" ? "template" : "material";
}
