namespace Zorpa;

/// <summary>A shape of the board as content writes it: steps from the cell that it is laid on.</summary>
public sealed class RangePosList(List<Pos3> posList)
{
    [Authored] public List<Pos3> PosList = posList;

    public RangePosList() : this([]) { }

    /// <summary>The shape for a level, from 1. Levels beyond the last one have that.</summary>
    public static List<Pos3> OfLevel(List<RangePosList> shapes, int level) =>
        shapes.Count == 0 ? [] : shapes[Math.Clamp(level - 1, 0, shapes.Count - 1)].PosList;
}
