namespace Zorpa;

public interface IBrenixReporter
{
    /// <summary>Once, before it is added to a downloader. Sends what couldn't be sent the last time.</summary>
    void Initialize(BrenixConfig config);
}
