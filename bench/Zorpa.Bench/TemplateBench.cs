/*
 * Measures one round of instantiating and destroying a template that was loaded from a bundle.
 * Read writes a temporary content folder with a zip bundle, opens a Host on it and loads the
 * template, all outside the measured time. Copy then works on that one template, and Leave removes
 * host and folder.
 */
using System.IO.Compression;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>What it costs to make a bubble: four objects with eight components, and its end.</summary>
[MemoryDiagnoser]
public class TemplateBench
{
    private const string Bubble = """
        <template name="Bubble">
          <SortingGroup drawingLayer="Bubble"/>
          <Animator/>
          <object name="Body" position="0,0.1"><Image order="1"/><Animator/></object>
          <object name="Face" position="0,-0.05" scale="0.9"><Image order="2"/><Group/></object>
          <object name="Count" position="0.2,-0.2"><Text order="3" text="5" size="28"/><Group alpha="0.5"/></object>
        </template>
        """;

    /// <summary>
    /// The new Guid gives each run a folder of its own, so the recursive delete in Leave takes only
    /// what this run wrote.
    /// </summary>
    private readonly string _folder = Path.Combine(Path.GetTempPath(), "zorpa", Guid.NewGuid().ToString("N"));
    private Host _host = null!;
    private ObjectTemplate _template = null!;

    [GlobalSetup]
    public void Read()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "bundles"));
        // The block closes the archive before the host opens the folder: a zip in Create mode gets
        // its directory only on disposal.
        using (var bundle = new ZipArchive(File.Create(Path.Combine(_folder, "bundles", "board")), ZipArchiveMode.Create))
        {
            // Closed at once, because an archive in Create mode allows just one open entry at a
            // time and the manifest comes next.
            using (var file = new StreamWriter(bundle.CreateEntry("bubble.xml").Open())) file.Write(Bubble);
            using var manifest = bundle.CreateEntry(BundleManifest.FileName).Open();
            new BundleManifest { Files = [new BundledFile("template", "bubble", "bubble.xml", "bubble.xml")] }.Write(manifest);
        }
        _host = new Host(new HostSettings { ContentFolder = _folder });
        _template = _host.Assets.Load<ObjectTemplate>("board/bubble");
    }

    [GlobalCleanup]
    public void Leave()
    {
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Benchmark]
    public void Copy() => _template.Instantiate().DestroyNow();
}
