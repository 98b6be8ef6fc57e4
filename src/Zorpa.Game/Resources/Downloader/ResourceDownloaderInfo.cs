using PB.Resource;

namespace Zorpa;

/// <summary>What the game's server said about downloads: which sets of files there are, and where.</summary>
public sealed class ResourceDownloaderInfo
{
    public PBResourceRdeploy? assetBundleInfo { get; set; }
    public PBResourceRdeploy? nonAssetBundleInfo { get; set; }

    /// <summary>What the names of data files for one language end with: "message.ja.variant".</summary>
    public string nonAssetBundleVariantPostFix { get; set; } = ResourceConst.NONASSETBUNDLE_VARIANT_POSTFIX;

    public static bool IsValid(PBResourceRdeploy? set) => set is { Revision: >= 1, RootUri: not "", ResourceUri: not "" };

    /// <summary>There is at least one set to download from.</summary>
    public bool IsValid() => IsAvailableDownloadingAssetBundle() || IsAvailableDownloadingNonAssetBundle();

    public bool IsAvailableDownloadingAssetBundle() => IsValid(assetBundleInfo);
    public bool IsAvailableDownloadingNonAssetBundle() => IsValid(nonAssetBundleInfo);

    /// <summary>-1 without a set.</summary>
    public static int GetRevision(PBResourceRdeploy? set) => set?.Revision ?? -1;
    public int GetAssetBundleRevision() => GetRevision(assetBundleInfo);
    public int GetNonAssetBundleRevision() => GetRevision(nonAssetBundleInfo);

    /// <summary>Where the lists lie.</summary>
    public string GetAssetBundleRootURI() => assetBundleInfo?.RootUri ?? "";
    public string GetNonAssetBundleRootURI() => nonAssetBundleInfo?.RootUri ?? "";

    /// <summary>Where the listed files lie.</summary>
    public static string GetResourceURI(PBResourceRdeploy? set) => set?.ResourceUri ?? "";
    public string GetAssetBundleBaseURL() => GetResourceURI(assetBundleInfo);
    public string GetNonAssetBundleBaseURL() => GetResourceURI(nonAssetBundleInfo);
}
