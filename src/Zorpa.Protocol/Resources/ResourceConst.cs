namespace Zorpa;

/// <summary>Names that the downloader and the content server agree on.</summary>
public static class ResourceConst
{
    /// <summary>Preference keys of the revisions that were fetched last.</summary>
    public const string RDEPLOY_ASSETBUNDLE_REVISION = "rav", RDEPLOY_NONASSETBUNDLE_REVISION = "rnv";

    public const string RESOURCE_ASSETBUNDLE_FILE_NAME = "assetBundleList.txt";
    public const string RESOURCE_ASSETBUNDLE_COMPRESSED_FILE_NAME = "assetBundleList.txt.lz4";
    public const string RESOURCE_NONASSETBUNDLE_FILE_NAME = "nonAssetBundleList.txt";
    public const string RESOURCE_NONASSETBUNDLE_COMPRESSED_FILE_NAME = "nonAssetBundleList.txt.lz4";

    /// <summary>The built content's list of what its bundles need. Players know it by the name of their platform.</summary>
    public const string INDEX_FILE = "index";

    /// <summary>Where data files lie in the built content, and tables of sound events among them.</summary>
    public const string DATA_FOLDER = "data", SOUND_FOLDER = "AssetAndroid/Sound";

    /// <summary>What the preference keys of files' checksums begin with.</summary>
    public const string ASSETNAME_PREFIX = "rdm:";

    public const string IOS_PLATFORM = "iOS", AOS_PLATFORM = "Android", MAC_PLATFORM = "macOS", WINDOWS_PLATFORM = "Windows";
    public const string VERSION = "0.5.5";
    public const string NONASSETBUNDLE_VARIANT_POSTFIX = ".variant";

    /// <summary>Collectors of the downloads' metrics. Empty when there is none.</summary>
    public static string BRENIX_URI { get; } = BuildSetting.Read("BrenixUri");
    public static string BRENIX_URI_STAGING { get; } = BuildSetting.Read("BrenixUriStaging");
    public static string BRENIX_URI_SANDBOX { get; } = BuildSetting.Read("BrenixUriSandbox");

    /// <summary>File of what couldn't be reported yet.</summary>
    public const string DOWNLOAD_FAILED_LIST = "downloadFiledList";
}
