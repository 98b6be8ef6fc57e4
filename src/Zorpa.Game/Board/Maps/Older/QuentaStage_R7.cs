namespace Zorpa;

/// <summary>The map also tells how much it holds of each kind.</summary>
public sealed class QuentaStage_R7 : QuentaStage_R6
{
    public Dictionary<BubbleType, int>? BubbleTypeCount { get; set; }

    public Dictionary<Cell.CellType, int>? CellTypeCount { get; set; }

    public Dictionary<OnCellObjectType, int>? OnCellObjectTypeCount { get; set; }
}
