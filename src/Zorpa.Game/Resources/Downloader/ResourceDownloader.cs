namespace Zorpa;

/// <summary>The way to the downloader of this scene.</summary>
public static class ResourceDownloader
{
    public static IResourceDownloader Instance => WeakSingleton<ResourceDownloadManager>.Instance;
}
