namespace Zorpa;

/// <summary>The way to the loader in use.</summary>
public static class AssetBundleLoader
{
    public static IAssetBundleLoader Instance => ResourceDownloaderEditorModeSetting.editorLocalMode
        ? AssetBundleLocalLoader.Instance
        : AssetBundleRemoteLoader.Instance;

    /// <summary>Readies a loader that never was.</summary>
    public static void Init()
    {
        if (!Instance.IsInitialized()) Instance.Initialize();
    }
}
