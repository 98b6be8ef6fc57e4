namespace Zorpa;

/// <summary>The colour of a bubble in a stage's map: the stage's first to eighth colour, or any.</summary>
public enum MapEditor_BubbleColor
{
    NONE,
    BUBBLE_A,
    BUBBLE_B,
    BUBBLE_C,
    BUBBLE_D,
    BUBBLE_E,
    BUBBLE_F,
    BUBBLE_G,
    BUBBLE_H,

    /// <summary>Chosen when the board is built.</summary>
    RANDOM_BUBBLE,
}
