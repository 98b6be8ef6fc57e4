namespace Zorpa;

/// <summary>Names that the downloader and the content server agree on.</summary>
[Later("lists, revisions and the collector of metrics")]
public static class ResourceConst
{
    /// <summary>What the preference keys of files' checksums begin with.</summary>
    public const string ASSETNAME_PREFIX = "rdm:";

    public const string AOS_PLATFORM = "Android";
}
