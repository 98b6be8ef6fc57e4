namespace Zorpa;

/// <summary>A place of the board.</summary>
[Later("cells")]
public class Cell : BaseAnimatingSprite
{
    /// <summary>Stage maps hold these numbers.</summary>
    public enum CellType { NONE, BUBBLE_BUILDER, WHEELS_ROPE, WARPDEST, WARPSTART, WHEELS, INVISIBLE, WEIGHT_BUILDER, LOOP_BUILDER }
}
