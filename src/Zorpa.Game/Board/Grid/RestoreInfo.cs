namespace Zorpa;

/// <summary>What a cell held at some moment.</summary>
public sealed class RestoreInfo
{
    /// <summary>Where the path-walker stood that ate it.</summary>
    public Pos3 PackManPos { get; set; }

    public Pos3 Pos { get; set; }

    /// <summary>The top one first.</summary>
    public List<RestoreBubbleInfo> BubbleRestoreInfos { get; set; } = [];

    public List<RestoreOnCellObjectInfo> OnCellObjectRestoreInfos { get; set; } = [];
}
