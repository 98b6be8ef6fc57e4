using System.Collections.Concurrent;
using System.Text;

namespace Zorpa.ContentBuild;

/// <summary>
/// Writes what a server offers for download: data files as the game reads them, and lists of these and of the bundles. Each
/// checksum is kept until its file is made anew, so nobody has to read all of them again.
/// </summary>
internal sealed class ResourceBuilder(Ledger ledger, Folder output, Folder cache)
{
    private const string DataSource = "nonassetbundles";

    /// <summary>Stages come one by one from the server, and what lies in data files is offered as such.</summary>
    private static readonly string[] KeptBack = [$"bundles/{DrawnStage.Folder}", $"bundles/{DataSource}"];

    /// <summary>Changes with the way in which data files are written.</summary>
    private static readonly string Form = SourceFile.HashOf(TableFile.Write(""));

    private readonly ConcurrentBag<ResourceInfo> _bundles = [];
    private readonly ConcurrentBag<ResourceInfo> _data = [];

    /// <param name="inputs">Those it was made from.</param>
    public void AddBundle(string name, IReadOnlyList<string> inputs)
    {
        if (!KeptBack.Any(kept => name == kept || name.StartsWith($"{kept}/", StringComparison.Ordinal)))
            _bundles.Add(Describe(name, name, inputs));
    }

    public void AddData(IReadOnlyList<SourceFile> files)
    {
        foreach (var file in files.Where(file => file.Name.StartsWith($"{DataSource}/", StringComparison.Ordinal)))
            // Players' machines know small letters from capital ones.
            AddFile(file.Path[(file.Path.IndexOf('/') + DataSource.Length + 2)..], [Form, file.Hash], () =>
            {
                using var text = new StreamReader(new MemoryStream(file.Bytes));
                return TableFile.Write(text.ReadToEnd());
            });
    }

    /// <summary>The tables of sound events, which are no bundles.</summary>
    public void AddListings(IReadOnlyDictionary<string, string> listings)
    {
        foreach (var (file, text) in listings)
            AddFile($"{ResourceConst.SOUND_FOLDER}/{Path.GetFileName(file)}", [text], () => Encoding.UTF8.GetBytes(text));
    }

    /// <summary>The names of all data files.</summary>
    public HashSet<string> Write()
    {
        Write(ResourceConst.RESOURCE_ASSETBUNDLE_COMPRESSED_FILE_NAME, _bundles);
        Write(ResourceConst.RESOURCE_NONASSETBUNDLE_COMPRESSED_FILE_NAME, _data);
        return [.. _data.Select(file => file.fileName)];
    }

    private void AddFile(string name, IReadOnlyList<string> inputs, Func<byte[]> make)
    {
        var place = $"{ResourceConst.DATA_FOLDER}/{name}";
        ledger.Refresh(output, place, inputs, make, dependsOnTools: false);
        _data.Add(Describe(name, place, inputs));
    }

    private ResourceInfo Describe(string name, string place, IReadOnlyList<string> inputs)
    {
        var row = $"offer/{name}";
        ledger.Refresh(cache, row, inputs, () =>
        {
            using var content = File.OpenRead(output.Find(place));
            return ResourceList.Write([new ResourceInfo(name, ResourceList.ChecksumOf(content), content.Length)]);
        });
        return ResourceList.Read(new MemoryStream(cache.Read(row)!))[name];
    }

    private void Write(string list, IEnumerable<ResourceInfo> files)
    {
        var text = ResourceList.Write(files.OrderBy(file => file.fileName, StringComparer.Ordinal));
        ledger.Refresh(output, list, [SourceFile.HashOf(text)], () =>
        {
            using var frame = new MemoryStream();
            LZ4FrameWriter.Encode(new MemoryStream(text), frame);
            return frame.ToArray();
        });
    }
}
