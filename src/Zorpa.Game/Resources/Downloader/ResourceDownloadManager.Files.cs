using System.Collections;

namespace Zorpa;

/// <summary>What is on the device, and what is missing.</summary>
public sealed partial class ResourceDownloadManager
{
    private const string Bundles = "bundles/";

    private readonly List<string> _deleted = [];

    /// <summary>What is missing was just found out, and needn't be again.</summary>
    private bool _isJustFetched;

    /// <summary>Deletes what no list names, and what came with the program meanwhile.</summary>
    private void SyncResource()
    {
        var root = Storage.Location;
        if (!Directory.Exists(root)) return;
        foreach (var path in Directory.GetFiles(root, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(root, path).Replace(Path.DirectorySeparatorChar, '/');
            if (IsNeeded(name)) continue;
            if (!name.StartsWith(BHResourceDownloader.Unfinished, StringComparison.Ordinal)) ResourceHelper.IsWhole = false;
            if (Try(() => File.Delete(path)) is not null) continue;
            _deleted.Add(path);
            ResourceHelper.DeleteResourceChecksumPref(name);
        }
        foreach (var folder in Directory.GetDirectories(root, "*", SearchOption.AllDirectories).OrderDescending())
            if (!Directory.EnumerateFileSystemEntries(folder).Any()) Directory.Delete(folder);
    }

    private bool IsNeeded(string name)
    {
        if (name == ResourceHelper.GetPlatformName() || Sets.Any(set => name == set.TextList || name == set.PackedList)) return true;
        if (name.Contains(ResourceHelper.ResourceFilePath, StringComparison.Ordinal)) return true;
        if (name.StartsWith(BHResourceDownloader.Unfinished, StringComparison.Ordinal))
            return Sets.SelectMany(set => set.Listed.Values).Any(file => name == BHResourceDownloader.PartOf(file));
        // A set that the server didn't name this time stays as it is.
        var home = name.StartsWith(Bundles, StringComparison.Ordinal) ? _bundles : _data;
        return !home.IsListed || home.Listed.TryGetValue(name, out var file) && !Host.Service<BuiltInLists>().Has(file);
    }

    /// <summary>
    /// Notes and files can come apart: preferences are lost, or the program ends just after a file has come. So what is as long
    /// as it should be is read once before it is fetched again.
    /// </summary>
    private IEnumerator RecogniseFiles()
    {
        var storage = Storage;
        var unsure = Sets.SelectMany(Wanted).Where(file => !IsPresent(file) && LengthOf(file) == file.size).ToList();
        if (unsure.Count == 0) yield break;
        var reading = Task.Run(() => unsure.FindAll(file => file.checksum == ResourceHelper.CalculateXXHash(storage.Find(file.fileName))));
        yield return Wait.For(reading);
        if (!reading.IsCompletedSuccessfully) yield break;
        foreach (var file in reading.GetAwaiter().GetResult()) ResourceHelper.SetResourceCheckSumPref(file.fileName, file.checksum);
    }

    /// <param name="names">Only these bundles, and all data files; none for all.</param>
    private void GenerateDownloadList(IReadOnlyCollection<string> names)
    {
        if (_isJustFetched)
        {
            _isJustFetched = false;
            if (names.Count == 0) return;
        }
        _progress.Clear();
        foreach (var set in Sets)
        {
            set.Missing.Clear();
            var wanted = set == _bundles && names.Count > 0 ? ResourceVariants.Choose(names, set.Listed, "") : Wanted(set);
            set.Missing.AddRange(wanted.Where(file => !IsPresent(file)));
            _progress.totalDownloadNum += set.Missing.Count;
            _progress.totalDownloadSize += set.Missing.Sum(file => file.size);
        }
    }

    /// <summary>Of each file of a set the variant for this player.</summary>
    private IEnumerable<ResourceInfo> Wanted(ResourceSet set) =>
        ResourceVariants.Choose(set.Listed.Keys, set.Listed, set == _data ? _info!.nonAssetBundleVariantPostFix : "");

    /// <summary>Nothing is read for it: whether the content is right shows when a bundle is opened.</summary>
    private bool IsPresent(ResourceInfo file) =>
        Host.Service<BuiltInLists>().Has(file)
        || ResourceHelper.GetResourceChecksumPref(file.fileName) is not 0 and var sum && sum == file.checksum && LengthOf(file) == file.size;

    /// <summary>When nothing is missing, the game may use it all, and nobody reads the texts of other languages any more.</summary>
    private void Conclude()
    {
        if (!Sets.SelectMany(Wanted).All(IsPresent)) return;
        var others = _data.Listed.Keys.Except(Wanted(_data).Select(file => file.fileName));
        foreach (var name in others.Where(Storage.Has)) Storage.Delete(name);
        ResourceHelper.IsWhole = true;
    }

    private static long LengthOf(ResourceInfo file) =>
        new FileInfo(Storage.Find(file.fileName)) is { Exists: true } there ? there.Length : -1;
}
