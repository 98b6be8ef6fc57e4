using System.Collections;

namespace Zorpa;

/// <summary>
/// Opens downloaded bundles, each checked against its list and together with all that it needs, and keeps them open until
/// it is initialised again. The engine asks here too, for what the assets of a bundle name in others.
/// </summary>
public sealed class AssetBundleRemoteLoader : SceneBundles<AssetBundleRemoteLoader>, IAssetBundleLoader
{
    private const string Bundles = "bundles/";

    private readonly Dictionary<string, OpenedAssetBundle> _openAssetBundles = [];
    private readonly Dictionary<string, IReadOnlyList<string>> _bundleDependencies = [];
    private readonly HashSet<string> _bundleNames = [];
    private readonly Dictionary<string, string> _variantMap = [];
    private BundleIndex? _rootManifest;

    /// <summary>By which it is seen whether anything has changed since.</summary>
    private (uint Manifest, int Changes, string Variants) _state;

    /// <summary>Nobody downloads what came with the program, and the engine finds it there.</summary>
    private static Folder BuiltIn => new(Host.Current.Settings.ContentFolder);

    private static Folder Storage => new(ResourceConfiguration.GetStoragePath());

    public bool IsInitialized() => _rootManifest is not null;

    public bool Initialize()
    {
        // Whoever has downloaded nothing yet, or only a part, plays with what came with the program.
        if (!ResourceHelper.IsWhole || !Storage.Has(ResourceConfiguration.GetPlatformName())) return IsInitialized();
        try
        {
            var bytes = Storage.Read(ResourceConfiguration.GetPlatformName())!;
            var sum = ResourceList.ChecksumOf(new MemoryStream(bytes));
            var state = (sum, ResourceHelper.Changes, string.Join(' ', ResourceConfiguration.variants));
            if (IsInitialized() && state == _state) return true;
            _rootManifest = ReadManifest(bytes);
            _state = state;
            _variantMap.Clear();
            _bundleNames.Clear();
            _bundleNames.UnionWith(_rootManifest.Variants);
            CloseAllAssetBundle();
            return true;
        }
        catch (Exception error)
        {
            // What the last download brought goes on serving.
            Debug.LogError("can not load root manifest file!", error.Message);
            return false;
        }
    }

    public T? LoadAsset<T>(string bundleName, string assetName) where T : class
    {
        if (!IsInitialized()) return null;
        var (bundle, asset) = Place(bundleName.ToLowerInvariant(), assetName);
        return ReadyAssetbundle(bundle)?.LoadAsset<T>(asset);
    }

    public IEnumerator LoadScene(string bundleName, string sceneName, bool adding)
    {
        ReadyAssetbundle(bundleName);
        var loading = Host.Scenes.Load(sceneName, adding);
        while (!loading.IsDone) yield return null;
    }

    /// <summary>The bundle of the game's language, where there is one.</summary>
    public string GetVariantAssetBundleName(string bundleName)
    {
        if (_variantMap.TryGetValue(bundleName, out var known)) return known;
        foreach (var variant in ResourceConfiguration.variants)
            if (_bundleNames.Contains($"{bundleName}.{variant}")) return _variantMap[bundleName] = $"{bundleName}.{variant}";
        return bundleName;
    }

    /// <summary>The bundle with everything it needs open too; null when any of that is missing or damaged.</summary>
    public OpenedAssetBundle? ReadyAssetbundle(string bundleName)
    {
        bundleName = GetVariantAssetBundleName(bundleName);
        if (OpenAssetBundle(bundleName) is not { } bundle) return null;
        foreach (var needed in DependenciesOf(bundleName))
        {
            if (_openAssetBundles.ContainsKey(needed) || !Storage.Has(needed) && BuiltIn.Has(needed)) continue;
            if (OpenAssetBundle(needed) is not { } dependency)
            {
                Debug.LogError("Fail to Open Assetbundle", needed, $"{bundleName} can't be used without it");
                return null;
            }
            dependency.AddDependency(bundleName);
        }
        bundle.AddDependency(bundleName);
        _bundlesOnScene.Add(bundleName);
        return bundle;
    }

    public OpenedAssetBundle? OpenAssetBundle(string bundleName)
    {
        if (_openAssetBundles.TryGetValue(bundleName, out var known)) return known;
        try
        {
            var file = Storage.Find(bundleName);
            // While a download replaces one file after the other, those that are open have to do.
            if (!File.Exists(file) || !ResourceHelper.IsWhole) return null;
            if (!ResourceHelper.IsValidFile(file))
            {
                Debug.Log(bundleName, "Not Valid bundle");
                ResourceHelper.ClearFile(bundleName);
                return null;
            }
            // Assets call their neighbours by the name of the bundle alone.
            var bundle = Host.Assets.Open(NameAlone(bundleName), () => OpenFile(file));
            return _openAssetBundles[bundleName] = new OpenedAssetBundle(bundle);
        }
        catch (Exception error)
        {
            Debug.LogError("Fail to Open Assetbundle", bundleName, error.Message);
            return null;
        }
    }

    public void CloseAssetBundle(string bundleName)
    {
        bundleName = GetVariantAssetBundleName(bundleName);
        UnloadAssetBundle(bundleName);
        UnloadDependencies(bundleName);
        _bundleDependencies.Remove(bundleName);
    }

    public void UnloadAssetBundle(string bundleName)
    {
        if (!_openAssetBundles.Remove(bundleName, out var bundle)) return;
        bundle.Unload(false);
        _bundlesOnScene.Remove(bundleName);
    }

    /// <summary>Closes what only this bundle needed.</summary>
    public void UnloadDependencies(string bundleName)
    {
        foreach (var needed in _bundleDependencies.GetValueOrDefault(bundleName, []))
        {
            if (!_openAssetBundles.TryGetValue(needed, out var dependency)) continue;
            dependency.RemoveDependency(bundleName);
            if (dependency.GetDependencyCount() == 0) UnloadAssetBundle(needed);
        }
    }

    public void CloseAllAssetBundle()
    {
        var isInUse = _openAssetBundles.Count > 0 || Directory.Exists(Storage.Find(Bundles));
        foreach (var bundle in _openAssetBundles.Values) bundle.Unload(false);
        _openAssetBundles.Clear();
        _bundleDependencies.Clear();
        // What the engine remembers of these bundles goes with them. Most players have none, and needn't load anything again.
        if (IsInitialized() && isInUse) Host.Assets.UseDownloads(Storage.Location, name => OpenAssetBundle(GetVariantAssetBundleName(Bundles + name))?.assetBundle);
    }

    public List<string> GetOpenedAssetBundles() => [.. _openAssetBundles.Keys];

    /// <summary>A folder below one with files of its own is no bundle, but a part of that one.</summary>
    private (string Bundle, string Asset) Place(string folder, string asset)
    {
        for (var end = folder.Length; end > 0; end = folder.LastIndexOf('/', end - 1))
            if (_rootManifest!.Bundles.ContainsKey(GetVariantAssetBundleName(folder[..end])))
                return (folder[..end], $"{folder}/{asset}"[(end + 1)..]);
        return (folder, asset);
    }

    private static string NameAlone(string bundleName) =>
        bundleName.StartsWith(Bundles, StringComparison.Ordinal) ? bundleName[Bundles.Length..] : bundleName;

    /// <summary>A download may replace it meanwhile.</summary>
    private static FileStream OpenFile(string path) =>
        new(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);

    private static BundleIndex ReadManifest(byte[] bytes)
    {
        using var bundle = Host.Current.Assets.Open(BundleIndex.Name, () => new MemoryStream(bytes));
        return bundle.Find<BundleIndex>(BundleIndex.Name) ?? throw new InvalidDataException("It lists no bundles.");
    }

    private IReadOnlyList<string> DependenciesOf(string bundleName)
    {
        if (!_bundleDependencies.TryGetValue(bundleName, out var known))
            _bundleDependencies[bundleName] = known =
                [.. _rootManifest!.DependenciesOf(bundleName).Select(GetVariantAssetBundleName).Where(name => name != bundleName).Distinct()];
        return known;
    }
}
