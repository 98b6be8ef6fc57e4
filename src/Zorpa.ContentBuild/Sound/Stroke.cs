namespace Zorpa.ContentBuild;

/// <summary>How a note is played.</summary>
/// <param name="Frequency">In Hz.</param>
/// <param name="Force">From 0 to 1.</param>
/// <param name="Length">Seconds until it is let go.</param>
internal readonly record struct Stroke(double Frequency, double Force, double Length);
