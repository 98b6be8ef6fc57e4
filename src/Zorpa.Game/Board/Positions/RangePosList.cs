namespace Zorpa;

/// <summary>A shape of the board as content writes it: steps from the cell that it is laid on.</summary>
public sealed class RangePosList(List<Pos3> posList)
{
    [Authored] public List<Pos3> PosList = posList;

    public RangePosList() : this([]) { }
}
