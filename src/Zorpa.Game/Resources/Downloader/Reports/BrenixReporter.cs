namespace Zorpa;

/// <summary>The way to the reporter that tells the makers how downloads fare. The game itself attaches none.</summary>
public static class BrenixReporter
{
    public static BrenixReporterImpl Instance => BrenixReporterImpl.Instance;
}
