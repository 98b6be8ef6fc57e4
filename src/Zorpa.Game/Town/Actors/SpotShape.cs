namespace Zorpa;

/// <summary>The forms of what covers a spot.</summary>
public enum SpotShape { SpotShape_A, SpotShape_B, SpotShape_C, OpenSpot }
