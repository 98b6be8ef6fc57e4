namespace Zorpa;

/// <summary>Reports that wait in a file until they can be sent.</summary>
public sealed record FileDownloadMetricList(List<FileDownloadMetric> all);
