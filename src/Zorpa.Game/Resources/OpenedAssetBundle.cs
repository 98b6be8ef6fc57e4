namespace Zorpa;

/// <summary>An open bundle, and who needs it.</summary>
public sealed class OpenedAssetBundle(Bundle assetBundle)
{
    public Bundle assetBundle { get; set; } = assetBundle;

    /// <summary>Names of the bundles that were made ready through this one, its own included.</summary>
    public HashSet<string> referenceBundles { get; } = [];

    public T? LoadAsset<T>(string assetName) where T : class => assetBundle.Find<T>(assetName);

    /// <summary>What was loaded from a bundle stays good, whatever the caller wishes: others may show it.</summary>
    public void Unload(bool unloadAllLoadedObjects) => assetBundle.Dispose();

    public void AddDependency(string bundleName) => referenceBundles.Add(bundleName);

    public void RemoveDependency(string bundleName) => referenceBundles.Remove(bundleName);

    public int GetDependencyCount() => referenceBundles.Count;
}
