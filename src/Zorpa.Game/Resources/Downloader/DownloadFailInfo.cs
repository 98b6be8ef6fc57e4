namespace Zorpa;

/// <summary>A file that was given up.</summary>
public sealed record DownloadFailInfo(string filePath, DownloadError error);
