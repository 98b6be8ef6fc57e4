/*
 * Serves as AssetBundleLoader.Instance while editorLocalMode is set, and answers each request
 * without reading a file.
 */
using System.Collections;

namespace Zorpa;

/// <summary>For work without downloads: it has no bundles, so all assets come from the built-in ones.</summary>
public sealed class AssetBundleLocalLoader : SceneBundles<AssetBundleLocalLoader>, IAssetBundleLoader
{
    private readonly HashSet<string> _openAssetBundles = [];
    private bool _isInitialized;

    public bool IsInitialized() => _isInitialized;

    /// <summary>
    /// The assignment is also the result, so this reports success each time.
    /// </summary>
    public bool Initialize() => _isInitialized = true;

    public string GetVariantAssetBundleName(string bundleName) => bundleName;

    public T? LoadAsset<T>(string bundleName, string assetName) where T : class => null;

    public IEnumerator LoadScene(string bundleName, string sceneName, bool adding)
    {
        // Makes this an iterator that ends at its first step, with no scene loaded.
        yield break;
    }

    public void CloseAssetBundle(string bundleName) => _openAssetBundles.Remove(bundleName);

    public void CloseAllAssetBundle() => _openAssetBundles.Clear();

    public List<string> GetOpenedAssetBundles() => [.. _openAssetBundles];
}
