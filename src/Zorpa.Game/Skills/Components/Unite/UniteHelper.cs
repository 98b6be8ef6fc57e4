namespace Zorpa;

/// <summary>Which bubbles melt into one bomb, and into which.</summary>
public static class UniteHelper
{
    private const int LargestGroup = 7;

    /// <summary>All become one bomb, or each seven of them.</summary>
    public enum ActionTypes { One, Each }

    /// <summary>Chance decides who goes with whom.</summary>
    public static IEnumerable<List<Cell>> GetAssembleCellList(List<Cell> cells, ActionTypes type) => type == ActionTypes.One
        ? [cells.Draw(cells.Count)]
        : cells.Draw(cells.Count).Chunk(LargestGroup).Select(group => group.ToList());

    public static BubbleType GetBubbleType(int count) => count switch
    {
        <= 4 => BubbleType.MiniBomb,
        5 => BubbleType.LineBomb,
        6 => BubbleType.BigBomb,
        _ => BubbleType.MegaBomb,
    };
}
