namespace Zorpa;

/// <summary>Where a stage stands on the way of the player.</summary>
public enum StageProgressState { CLEAR, CURRENT, UNCLEAR }
