namespace Zorpa;

/// <summary>One grid of a stage.</summary>
public sealed class Template
{
    public enum Direction { None, Left, Right, Up, Down }

    public List<CellMovePathInfo> CellPathList { get; set; } = [];

    public Direction CurrentDirection { get; set; }

    public List<Unit> Units { get; set; } = [];

    /// <summary>The paths stay, without their places.</summary>
    public void Clear()
    {
        foreach (var unit in Units) unit.Clear();
        foreach (var path in CellPathList) path.PathList?.Clear();
    }
}
