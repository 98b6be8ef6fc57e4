namespace Zorpa;

/// <summary>Marks the object that holds what measures the game. The settings switch it on.</summary>
public sealed class PerformanceDebug : Component;
