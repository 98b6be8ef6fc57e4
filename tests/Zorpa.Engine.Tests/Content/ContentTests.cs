/*
 * Packs XML snippets from a test into bundles on disk and has the host load its content from them.
 * Write reads name, bundle and kind off each snippet, Pack makes one zip archive with a manifest
 * for each bundle, and the assets are then pointed at the folder. Call Write before loading
 * anything from it. The assembly given to the host is the one with the tests, so that snippets can
 * name components declared there.
 */
using System.IO.Compression;
using System.Text;
using System.Xml.Linq;

namespace Zorpa.Engine.Tests;

/// <summary>A host whose content is written in the test itself. Each file gets the name of its asset.</summary>
public abstract class ContentTests() : TestHost(new HostSettings { Assemblies = [typeof(ContentTests).Assembly] })
{
    // Keeps the files of earlier calls too, because each Write packs the bundles again from
    // scratch.
    private readonly List<(string Bundle, BundledFile File, string Text)> _written = [];

    /// <summary>Adds files to the content. The outermost element tells name, bundle and kind.</summary>
    protected void Write(params string[] files)
    {
        foreach (var text in files)
        {
            var root = XDocument.Parse(text).Root!;
            var (name, bundle) = (root.Attribute("name")!.Value, root.Attribute("bundle")?.Value ?? "ui");
            // Anything but a template counts as data, whatever its element is called. A missing
            // bundle means ui.
            var kind = root.Name == "template" ? "template" : "material";
            _written.Add((bundle, new BundledFile(kind, name.ToLowerInvariant(), name, $"{name}.xml"), text));
        }
        var folder = Path.Combine(Host.Storage.Location, "content");
        foreach (var bundle in _written.GroupBy(file => file.Bundle)) Pack(Path.Combine(folder, "bundles", bundle.Key), [.. bundle]);
        Host.Assets.UseDownloads(folder);
    }

    protected ObjectTemplate Template(string name) => Host.Assets.Load<ObjectTemplate>(name);

    private static void Pack(string path, (string Bundle, BundledFile File, string Text)[] files)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var archive = new ZipArchive(File.Create(path), ZipArchiveMode.Create);
        // An archive that is being created allows one open entry at a time, so each is closed
        // before the next one and before the manifest.
        foreach (var (_, file, text) in files)
            using (var entry = archive.CreateEntry(file.File).Open()) entry.Write(Encoding.UTF8.GetBytes(text));
        using var manifest = archive.CreateEntry(BundleManifest.FileName).Open();
        new BundleManifest { Files = [.. files.Select(file => file.File)] }.Write(manifest);
    }
}
