namespace Zorpa;

/// <summary>The colour of a bubble's burst, and of what flies from it to the goals.</summary>
public enum MissionTrailColor
{
    /// <summary>It bursts without drops in its colour.</summary>
    None = -1,
    Blue,
    Brown,
    Green,
    Orange,
    Pink,
    Purple,
    Red,
    White,
    Yellow,
    Gray,
    Mint,
}
