namespace Zorpa;

/// <summary>A cell as the map tells it. What it doesn't tell isn't there.</summary>
public sealed class Unit
{
    public Pos3 Pos { get; set; }

    public Pos3 PosToMove { get; set; }

    /// <summary>Steps to the neighbours whose bubbles come here when it is empty; without any, those above.</summary>
    public List<Pos3>? TheCellToBring { get; set; }

    public Cell.CellType CellType { get; set; }

    /// <summary>From the bottom up. A builder makes them one after another.</summary>
    public List<QuentaStage_Bubble>? Bubbles { get; set; }

    public List<QuentaStage_OnCellObject>? OnCellObjects { get; set; }

    /// <summary>What a builder draws by chance.</summary>
    public List<QuentaStage_Bubble_BuildInfo>? BuildInfos { get; set; }

    public void Clear()
    {
        CellType = Cell.CellType.NONE;
        Bubbles?.Clear();
        OnCellObjects?.Clear();
        BuildInfos?.Clear();
    }
}
