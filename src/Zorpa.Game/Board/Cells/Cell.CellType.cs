namespace Zorpa;

public partial class Cell
{
    /// <summary>Stage maps hold these numbers.</summary>
    public enum CellType { NONE, BUBBLE_BUILDER, WHEELS_ROPE, WARPDEST, WARPSTART, WHEELS, INVISIBLE, WEIGHT_BUILDER, LOOP_BUILDER }

    /// <summary>The kind of one step on the way of a bubble.</summary>
    public enum BubbleMoveType { NONE = -1, TO_BUILDER, DOWN, RIGHTDOWN, RIGHTUP, UPWARD, LEFTUP, LEFTDOWN, WARP, TO_SPECIAL_BUILDER }

    /// <summary>How a wheel gets to its next place.</summary>
    public enum CellMoveType { NORMAL, WARP, WARP_APPEAR, WARP_DISAPPEAR }
}
