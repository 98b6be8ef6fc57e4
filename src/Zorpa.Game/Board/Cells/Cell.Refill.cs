namespace Zorpa;

public partial class Cell
{
    /// <summary>What waits above a builder: one list for each path that it has served in this arrange.</summary>
    protected readonly Queue<List<Bubble>> _reservedBubbleQueue = new();

    /// <summary>Whether the refill may choose the colours of this builder for a pattern.</summary>
    public virtual bool IsSpecialPatternMakeBuilder() => false;

    /// <summary>A builder's share of the stage's map.</summary>
    public virtual void SetMakeUnit(Unit unit) { }

    /// <summary>Whether bubbles of that kind can still come from here, which the stage's map decides.</summary>
    public virtual bool Makes(BubbleType type) => false;

    /// <summary>Makes what the target gets from here. It lies there at once, and waits above this cell to be shown on its way.</summary>
    public virtual void GenerateBubble(Cell target, CellGrid.ReserveType reserveType)
    {
        switch (reserveType)
        {
            case CellGrid.ReserveType.RANDOM: ReserveRandomBubble(target); break;
            case CellGrid.ReserveType.SPECIAL_BLOCK: ReserveBubbleAvoidSpecial(target); break;
            case CellGrid.ReserveType.COMBO_BLOCK: ReserveBubbleAvoidPop(target); break;
            case CellGrid.ReserveType.COMBO_ENABLE: ReserveBubbleEnablePop(target); break;
            case CellGrid.ReserveType.REPLAY when Game.IsReplayGame(): ReserveNormalBubble(Game.Grid.GetWrittenColour(target), target); break;
            default: throw new ArgumentOutOfRangeException(nameof(reserveType), reserveType, "A builder can't choose a bubble this way.");
        }
    }

    public void ReserveBubble(Bubble bubble, Cell target) => ReserveBubbles([bubble], target);

    public void ReserveRandomBubble(Cell target) => ReserveBubble(Game.BubbleFactory.BuildBubble(), target);

    public void ReserveBubbleAvoidPop(Cell target) =>
        ReserveBubble(Game.BubbleFactory.BuildRandomBubbleExcept(target.GetTypesFromNeighborToAvoidPop()), target);

    public void ReserveBubbleAvoidSpecial(Cell target) =>
        ReserveBubble(Game.BubbleFactory.BuildRandomBubbleExcept(target.GetTypesFromNeighborToAvoidSpecialBubble()), target);

    public void ReserveBubbleEnablePop(Cell target)
    {
        if (Game.Grid.EnableComboExceed())
        {
            ReserveBubbleAvoidPop(target);
            return;
        }
        var colours = target.GetTypesFromNeighborToEnableCombo().FindAll(id => id.IsNormalBubble);
        if (colours.Count == 0)
        {
            ReserveRandomBubble(target);
            return;
        }
        colours.Shuffle();
        Game.Grid.AddEnableComboCount();
        ReserveNormalBubble(colours[0], target);
    }

    public void ReserveNormalBubble(BubbleID? id, Cell target)
    {
        if (id is not null) ReserveBubble(Game.BubbleFactory.BuildBubble(id, BubbleType.Normal, null), target);
    }

    /// <summary>What has waited longest.</summary>
    public List<Bubble> GetReservedBubble() => _reservedBubbleQueue.Dequeue();

    /// <summary>Colours that would pop here at once.</summary>
    public List<BubbleID> GetTypesFromNeighborToAvoidPop() => ColoursAround(avoidPairs: true, count => count > 1);

    /// <summary>Colours that would make a bomb here.</summary>
    public List<BubbleID> GetTypesFromNeighborToAvoidSpecialBubble() => ColoursAround(avoidPairs: true, count => count > 2);

    /// <summary>Colours that would pop here with a neighbour's group.</summary>
    public List<BubbleID> GetTypesFromNeighborToEnableCombo() => ColoursAround(avoidPairs: false, count => count is 2 or 3 or 4);

    /// <summary>One stack on its way to the target, the first at the bottom.</summary>
    protected virtual void ReserveBubbles(List<Bubble> bubbles, Cell target)
    {
        _reservedBubbleQueue.Enqueue(bubbles);
        foreach (var bubble in bubbles)
        {
            target.PushBubbleWithoutUpdatePosition(bubble);
            AdjustBubblePos(bubble);
        }
    }

    /// <summary>What a stage's map wants a builder to make. A plain bubble without a colour gets any.</summary>
    protected static Bubble BuildBubble(QuentaStage_Bubble entry)
    {
        var colour = entry.Color.ToBubbleHash();
        return colour is null && entry.BubbleType == BubbleType.Normal
            ? Game.BubbleFactory.BuildBubble()
            : Game.BubbleFactory.BuildBubble(colour, entry.BubbleType, new BubbleModelData(0, 0, 1, (short)entry.Value));
    }

    /// <summary>Each colour once: those that two neighbours show, then those of neighbours whose group has such a size.</summary>
    private List<BubbleID> ColoursAround(bool avoidPairs, Predicate<int> isSuchGroup)
    {
        var neighbours = NeighborCells().Where(cell => cell.BubbleID is not null).ToList();
        var colours = new List<BubbleID>();
        if (avoidPairs) colours.AddRange(neighbours.GroupBy(cell => cell.BubbleID!).Where(group => group.Count() > 1).Select(group => group.Key));
        foreach (var cell in neighbours)
        {
            if (!colours.Contains(cell.BubbleID!) && isSuchGroup(cell.GetPopCount())) colours.Add(cell.BubbleID!);
        }
        return colours;
    }
}
