namespace Zorpa;

/// <summary>A way over the board, for wheels and for what walks.</summary>
public sealed class CellMovePathInfo
{
    public string? PathKey { get; set; }

    public List<Pos3>? PathList { get; set; }

    public override string ToString() => $"key : {PathKey}";
}
