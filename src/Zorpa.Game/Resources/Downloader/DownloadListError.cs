namespace Zorpa;

/// <summary>Why it isn't known what there is to download.</summary>
public enum DownloadListError
{
    NoError = 0,
    InitializationFail = -1,
    NoConnection = -2,
    AssetBundleListFail = -3,
    AssetBundleManifestFail = -4,
    NonAssetBundleListFail = -5,
    ResourceListParsingFail = -6,
    DiskFull = -7,
    FileStreamError = -8,
}
