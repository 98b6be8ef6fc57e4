/*
 * Groups the assets by folder into bundles, lets the ledger remake what changed, and then writes
 * the index, the sound listings and the download lists. Run keeps a fixed order: sounds and
 * variants are added before any bundle is made, and old files are deleted only after the new names
 * are known. Refresh makes one bundle, with Draw keeping its pictures in the cache. What is
 * offered for download is gathered in _offer along the way and listed last.
 */
using System.Text;

namespace Zorpa.ContentBuild;

/// <summary>Sorts all assets into bundles and makes those anew in which something changed.</summary>
internal sealed class BundleBuild(Ledger ledger, Folder output, Folder cache, IReadOnlyList<SourceFile> files)
{
    private readonly List<SourceAsset> _assets = [.. files.Select(SourceAsset.From).OfType<SourceAsset>()];
    private readonly ResourceBuilder _offer = new(ledger, output, cache);
    /// <summary>
    /// Null without a sizes file; Draw throws then, so only sources with pictures need one.
    /// </summary>
    private readonly SourceFile? _sizes = files.FirstOrDefault(file => file.Name == ArtSizes.FileName);

    public void Run()
    {
        DrawnStage.CheckGroups(files);
        var sounds = new SoundBuild(ledger, cache, files);
        _assets.AddRange(sounds.Assets());
        var folders = _assets.Select(asset => asset.Folder).ToHashSet();
        var bundles = _assets.GroupBy(asset => BundleOf(asset.Name, folders)!)
            .ToDictionary(bundle => bundle.Key, bundle => bundle.ToList());
        // Has to be done before Refresh, whose inputs are taken from the full lists. Complete
        // changes the lists alone, not the dictionary whose keys are walked here.
        foreach (var variant in bundles.Keys) Complete(variant, bundles);
        Parallel.ForEach(bundles, bundle => Refresh(bundle.Key, bundle.Value));
        ledger.Refresh(output, BundleIndex.Name, _assets.Select(Identity), () => Index(bundles));
        foreach (var (file, text) in sounds.Listings)
            ledger.Refresh(output, $"bundles/{file}", [text], () => Encoding.UTF8.GetBytes(text), dependsOnTools: false);
        RemoveAllBut("bundles", [.. bundles.Keys, .. sounds.Listings.Keys]);
        _offer.AddData(files);
        _offer.AddListings(sounds.Listings);
        // Write comes after all calls that add to _offer, for it lists what they gathered; the
        // names it returns are the data files to keep.
        RemoveAllBut(ResourceConst.DATA_FOLDER, _offer.Write());
    }

    /// <summary>
    /// The topmost folder with files of its own, and all below it. So a bundle is a file and never a folder too.
    /// </summary>
    private static string? BundleOf(string name, IReadOnlyCollection<string> folders)
    {
        // Tries ever longer beginnings: for "a/b/c/d" with the folders "a/b" and "a/b/c" it passes
        // over "a" and returns "a/b".
        for (var end = name.IndexOf('/'); end > 0; end = name.IndexOf('/', end + 1))
            if (folders.Contains(name[..end])) return name[..end];
        return null;
    }

    /// <summary>Players download either a bundle or its variant, so a variant has what it leaves as it is, too.</summary>
    private static void Complete(string variant, Dictionary<string, List<SourceAsset>> bundles)
    {
        var plain = Path.ChangeExtension(variant, null);
        if (plain == variant || !bundles.TryGetValue(plain, out var usual)) return;
        var own = bundles[variant];
        // With "menu.de" as the variant, "menu/title" is taken over as "menu.de/title" unless the
        // variant has its own of that kind and name. ToList finishes reading own before AddRange
        // changes it.
        own.AddRange(usual.Select(asset => asset with { Name = variant + asset.Name[plain.Length..] })
            .ExceptBy(own.Select(asset => (asset.Kind, asset.Name)), asset => (asset.Kind, asset.Name)).ToList());
    }

    private static string Identity(SourceAsset asset) => $"{asset.Kind} {asset.Name} {asset.File.Path} {asset.File.Hash}";

    private void Refresh(string bundle, List<SourceAsset> assets)
    {
        var pictures = assets.FindAll(asset => asset.Kind == SourceAsset.Picture);
        var (name, inputs) = ($"bundles/{bundle}", assets.Select(Identity).Append(_sizes?.Hash ?? "").ToList());
        ledger.Refresh(output, name, inputs, () =>
        {
            var writer = new BundleWriter();
            // Sounds are made when they are first asked for: here all together.
            Parallel.ForEach(assets, asset => _ = asset.File.Bytes);
            if (pictures.Count > 0) writer.AddPictures(Draw(bundle, pictures));
            foreach (var (kind, name, file) in assets.Except(pictures))
                writer.AddFile(kind, name[(bundle.Length + 1)..], file.Path, file.Bytes);
            return writer.Finish();
        });
        // Comes after the ledger's Refresh, because the checksum is read from the finished file.
        _offer.AddBundle(name, inputs);
    }

    /// <summary>Drawing takes longest, so its result is kept for when only another file of the bundle changes.</summary>
    private byte[] Draw(string bundle, List<SourceAsset> pictures)
    {
        if (_sizes is null)
            throw new ContentException(pictures[0].File.Path, 1, $"Pictures need {ArtSizes.FileName}.json to know their size.");
        var name = $"art/{bundle}";
        ledger.Refresh(cache, name, pictures.Select(Identity).Append(_sizes.Hash),
            () => ArtFolder.Build(bundle, pictures, new ArtSizes(_sizes)));
        return cache.Read(name)!;
    }

    private static byte[] Index(Dictionary<string, List<SourceAsset>> bundles)
    {
        var needs = new SortedDictionary<string, IReadOnlyList<string>>(StringComparer.Ordinal);
        foreach (var (bundle, assets) in bundles)
        {
            // Text that only looks like a name lies in no bundle, gives null and drops out, as
            // does the bundle itself.
            var others = assets.SelectMany(References.In).Select(name => BundleOf(name, bundles.Keys))
                .Where(other => other is not null && other != bundle).Distinct().Order(StringComparer.Ordinal);
            needs.Add($"bundles/{bundle}", [.. others.Select(other => $"bundles/{other}")]);
        }
        using var json = new MemoryStream();
        new BundleIndex(needs).Write(json);
        var writer = new BundleWriter();
        writer.AddFile(BundleIndex.Name, BundleIndex.Name, "content", json.ToArray());
        return writer.Finish();
    }

    private void RemoveAllBut(string folder, HashSet<string> names)
    {
        var root = output.Find(folder);
        if (!Directory.Exists(root)) return;
        // The names to keep are relative to the folder and use slashes, so backslashes are
        // replaced before comparing.
        foreach (var file in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
            if (!names.Contains(Path.GetRelativePath(root, file).Replace('\\', '/'))) File.Delete(file);
    }
}
