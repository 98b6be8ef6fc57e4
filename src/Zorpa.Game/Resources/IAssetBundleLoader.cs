using System.Collections;

namespace Zorpa;

/// <summary>Hands out assets of the bundles that a download brought.</summary>
public interface IAssetBundleLoader
{
    bool IsInitialized();

    /// <summary>Takes over what the last download brought; true when the loader is ready.</summary>
    bool Initialize();

    T? LoadAsset<T>(string bundleName, string assetName) where T : class;

    /// <summary>A routine that ends when the scene is there.</summary>
    IEnumerator LoadScene(string bundleName, string sceneName, bool adding);

    void CloseAssetBundle(string bundleName);

    void CloseAllAssetBundle();

    List<string> GetOpenedAssetBundles();

    /// <summary>Those used since the last scene that replaced the others.</summary>
    List<string> GetOpenedAssetBundlesOnThisScene();
}
