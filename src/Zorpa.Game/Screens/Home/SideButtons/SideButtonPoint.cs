namespace Zorpa;

/// <summary>The side of the town at which the picture of an event hangs.</summary>
public enum SideButtonPoint { Left, Right }
