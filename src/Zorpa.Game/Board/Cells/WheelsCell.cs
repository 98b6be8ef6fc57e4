namespace Zorpa;

/// <summary>A cell that travels along a loop of the board, one place a turn, with all that lies on it.</summary>
public class WheelsCell : Cell
{
    public const int MaxTurn = 4;
}
