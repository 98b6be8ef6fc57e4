namespace Zorpa;

/// <summary>Hears from the downloader, on the main thread.</summary>
public delegate void ResourceDownloaderDelegate<T>(T result);
