namespace Zorpa;

public partial class Cell
{
    /// <summary>Cells that match each other in one colour. Without a colour they are all still empty.</summary>
    public sealed record MatchedCellInfo(BubbleID? BubbleID, List<Cell> MatchCellList);
}
