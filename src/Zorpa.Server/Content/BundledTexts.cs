using System.IO.Compression;

namespace Zorpa.Backend;

/// <summary>Texts of the built content, which lie in its bundles: "stages/main/3" is the text "3" of "stages/main".</summary>
internal sealed class BundledTexts(string folder)
{
    public string? Read(string name)
    {
        for (var end = name.LastIndexOf('/'); end > 0; end = name.LastIndexOf('/', end - 1))
        {
            var bundle = Path.Combine(folder, "bundles", name[..end]);
            if (!File.Exists(bundle)) continue;
            // Opened anew each time and never kept from others, so that content can be built while the game runs.
            using var file = new FileStream(bundle, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            using var archive = new ZipArchive(file);
            if (archive.GetEntry($"text/{name[(end + 1)..]}") is not { } entry) return null;
            using var text = new StreamReader(entry.Open());
            return text.ReadToEnd();
        }
        return null;
    }
}
