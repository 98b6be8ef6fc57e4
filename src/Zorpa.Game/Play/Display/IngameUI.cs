namespace Zorpa;

/// <summary>What an element of the stage's display shows.</summary>
public enum IngameUI { None = -1, Score, Gauge }
