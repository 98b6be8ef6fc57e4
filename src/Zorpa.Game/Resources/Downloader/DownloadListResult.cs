namespace Zorpa;

/// <summary>What there is to download, or why nobody knows.</summary>
public sealed class DownloadListResult : IDownloaderResult<DownloadListError>
{
    public DownloadListResult(DownloadListError error, string? errorMessage) => (this.error, this.errorMessage) = (error, errorMessage);

    public DownloadListResult(List<ResourceInfo> infos, List<string> deletedNames) =>
        (success, downloadResourceInfos, deletedResourceNames) = (true, infos, deletedNames);

    public DownloadListError error { get; }
    public string? errorMessage { get; }
    public bool success { get; }

    /// <summary>Null after an error.</summary>
    public List<ResourceInfo>? downloadResourceInfos { get; }

    /// <summary>Full paths of the files that nobody needs any more. The next fetch empties the list.</summary>
    public List<string>? deletedResourceNames { get; }

    public static DownloadListResult CreateError(DownloadListError error, string? errorMessage) => new(error, errorMessage);

    public static DownloadListResult Create(List<ResourceInfo> infos, List<string> deletedNames) => new(infos, deletedNames);
}
