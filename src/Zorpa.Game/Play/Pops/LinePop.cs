namespace Zorpa;

/// <summary>A blast that runs from the bomb to both ends of a line.</summary>
public abstract class LinePop : BasePopComponent
{
    /// <summary>Along which axis; <see cref="Pos3Direction.DontCare"/> for none, and then nothing happens.</summary>
    protected abstract Pos3Direction AxisOf(Bubble bomb);

    public override void Bomb(Bubble bubble, float delay)
    {
        var steps = Line(bubble).GroupBy(cell => Pos3.Distance(cell.Pos3, bubble.Pos3)).OrderBy(step => step.Key).ToList();
        if (steps.Count > 0) Push(bubble, [.. steps.Select(cells => Step(cells, bubble, Game.POP_DELAY + delay + cells.Key * DELAY_INTERVAL))]);
    }

    public override List<Cell> GetPopList(Bubble bubble) => Line(bubble).FindAll(cell => cell.HasBubble());

    private List<Cell> Line(Bubble bubble) =>
        AxisOf(bubble) is not Pos3Direction.DontCare and var axis ? [.. Game.Grid.LineOf(bubble.Pos3, axis)] : [];

    private static BubblePopSubInfo Step(IEnumerable<Cell> cells, Bubble bomb, float delay) => new()
    {
        BubbleList = [.. cells.Select(cell => Game.Grid.PickBubbleAt(cell.Pos3))],
        DelayTime = delay,
        SpecialRegionPos3List = Burning(cells.Where(cell => cell.Pos3 != bomb.Pos3)),
    };
}
