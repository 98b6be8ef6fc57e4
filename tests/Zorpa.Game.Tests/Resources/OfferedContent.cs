/*
 * Builds a content folder with bundles, data files and the lists that tell of them. Bundle and
 * Data write their files at once and note a row for each in _bundles or _data, while _needs keeps
 * what each bundle depends on. Players learn of changes only through Publish, which writes both
 * lists and the index from these three, so call it after the last change.
 */
using System.Text;

namespace Zorpa.Tests;

/// <summary>A content folder as the content build writes it, with files that a test makes up.</summary>
public sealed class OfferedContent(string path)
{
    /// <summary>
    /// Sorted by name, so the rows come out in the same order however a test adds them.
    /// </summary>
    private readonly SortedDictionary<string, ResourceInfo> _bundles = [], _data = [];
    private readonly Dictionary<string, string[]> _needs = [];

    public Folder Folder { get; } = new(path);

    /// <summary>A bundle with one template, "Sign", whose name tells the version.</summary>
    public void Bundle(string name, string version, params string[] needs)
    {
        // Bundle("town", "2", "base") gives <template name='2'><use
        // template='base/Sign'/></template>.
        var use = string.Concat(needs.Select(need => $"<use template='{need}/Sign'/>"));
        Bundle(name, needs, ("Sign", $"<template name='{version}'>{use}</template>"));
    }

    public void Bundle(string name, string[] needs, params (string, string)[] files)
    {
        _needs[$"bundles/{name}"] = [.. needs.Select(need => $"bundles/{need}")];
        Write(_bundles, $"bundles/{name}", "", Downloads.Pack(files));
    }

    /// <summary>A data file, which the program itself has as an asset.</summary>
    public void Data(string name, string text)
    {
        Write(_data, name, "data/", TableFile.Write(text));
        // "Item/item.json" becomes "nonassetbundles/item/item": the file "item" in the bundle
        // "bundles/nonassetbundles/item".
        var place = $"nonassetbundles/{Path.ChangeExtension(name, null)}".ToLowerInvariant();
        Folder.Write($"bundles/{Path.GetDirectoryName(place)}", Downloads.Pack((Path.GetFileName(place), text)));
    }

    public void Remove(string name)
    {
        // Takes away just the row; the written file stays. A bundle goes by its full key, such as
        // "bundles/town".
        _bundles.Remove(name);
        _data.Remove(name);
    }

    /// <summary>Tells players of it.</summary>
    public void Publish()
    {
        Publish("assetBundleList.txt.lz4", ResourceList.Write(_bundles.Values));
        Publish("nonAssetBundleList.txt.lz4", ResourceList.Write(_data.Values));
        using var json = new MemoryStream();
        new BundleIndex(_needs.ToDictionary(item => item.Key, item => (IReadOnlyList<string>)item.Value)).Write(json);
        Folder.Write("index", Downloads.Pack((BundleIndex.Name, Encoding.UTF8.GetString(json.ToArray()))));
    }

    public void Publish(string list, byte[] rows)
    {
        using var frame = new MemoryStream();
        LZ4FrameWriter.Encode(new MemoryStream(rows), frame);
        Folder.Write(list, frame.ToArray());
    }

    private void Write(SortedDictionary<string, ResourceInfo> list, string name, string place, byte[] content)
    {
        Folder.Write(place + name, content);
        // Size and checksum come from the very bytes written above, and a second write under the
        // same name replaces the row.
        list[name] = new ResourceInfo(name, ResourceList.ChecksumOf(new MemoryStream(content)), content.Length);
    }
}
