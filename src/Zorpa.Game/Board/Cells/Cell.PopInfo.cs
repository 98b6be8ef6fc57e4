namespace Zorpa;

public partial class Cell
{
    /// <summary>What pops when a cell takes a colour.</summary>
    public sealed record PopInfo(Cell? Cell, BubbleID? BubbleID, List<Bubble>? PopBubbleList, int PopCountByMatching3, List<Cell>? AroundPopList)
    {
        /// <summary>Nothing was asked of any cell.</summary>
        public static PopInfo Default { get; } = new(null, null, null, 0, null);

        public int Count => PopBubbleList?.Count ?? 0;

        public bool IsEmpty() => !Cell.Exists();

        public bool IsNoPop() => Count == 0;
    }
}
