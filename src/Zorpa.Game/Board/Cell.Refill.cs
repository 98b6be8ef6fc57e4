namespace Zorpa;

public partial class Cell
{
    /// <summary>What waits above a builder: one list for each path that it has served in this arrange.</summary>
    protected readonly Queue<List<Bubble>> _reservedBubbleQueue = new();

    /// <summary>Whether the refill may choose the colours of this builder for a pattern.</summary>
    public virtual bool IsSpecialPatternMakeBuilder() => false;

    /// <summary>Makes what comes to the target from here, and keeps it waiting above this cell.</summary>
    public virtual void GenerateBubble(Cell target, CellGrid.ReserveType reserveType) { }

    public void ReserveBubble(Bubble bubble, Cell target) { }

    public void ReserveRandomBubble(Cell target) { }

    public void ReserveBubbleAvoidPop(Cell target) { }

    public void ReserveBubbleAvoidSpecial(Cell target) { }

    public void ReserveBubbleEnablePop(Cell target) { }

    public void ReserveNormalBubble(BubbleID? id, Cell target) { }

    /// <summary>What has waited longest.</summary>
    public List<Bubble> GetReservedBubble() => _reservedBubbleQueue.Dequeue();

    /// <summary>Colours that would pop here at once.</summary>
    public List<BubbleID> GetTypesFromNeighborToAvoidPop() => [];

    /// <summary>Colours that would make a bomb here.</summary>
    public List<BubbleID> GetTypesFromNeighborToAvoidSpecialBubble() => [];

    /// <summary>Colours that would pop here with a neighbour's group.</summary>
    public List<BubbleID> GetTypesFromNeighborToEnableCombo() => [];
}
