namespace Zorpa;

/// <summary>A line of the board: all cells that share this axis of their position.</summary>
public enum Pos3Direction { DontCare = -1, X, Y, Z }
