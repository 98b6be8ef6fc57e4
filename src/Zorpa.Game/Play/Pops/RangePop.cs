/*
 * Makes one part for each ring around the bomb, each later than the ring inside it, and hands them
 * to Push together. GetPopList walks the same rings but only lists the cells that hold bubbles.
 */
namespace Zorpa;

/// <summary>A blast that grows ring by ring.</summary>
public sealed class RangePop : BasePopComponent
{
    /// <summary>How many rings around the bomb.</summary>
    [Authored] public int Power;

    /// <summary>
    /// Ring 0 is the bomb's own place, hence Power + 1: a Power of 2 gives rings 0, 1 and 2.
    /// </summary>
    public override void Bomb(Bubble bubble, float delay) =>
        Push(bubble, [.. Enumerable.Range(0, Power + 1).Select(ring => Ring(bubble.Pos3, ring, Game.POP_DELAY + delay))]);

    public override List<Cell> GetPopList(Bubble bubble) => GetPopList(bubble.Pos3);

    public override List<Cell> GetPopList(Cell cell) => GetPopList(cell.Pos3);

    private List<Cell> GetPopList(Pos3 place) =>
        [.. Enumerable.Range(0, Power + 1).SelectMany(ring => Game.Grid.NeighborCellsWithDistance(place, ring)).Where(cell => cell.HasBubble())];

    private static BubblePopSubInfo Ring(Pos3 place, int ring, float delay) => new()
    {
        BubbleList = [.. Game.Grid.PickBubblesWithDistance(place, ring)],
        DelayTime = delay + ring * DELAY_INTERVAL * Game.ActionTimeScale,
        SpecialRegionPos3List = ring == 0 ? [] : Burning(Game.Grid.NeighborCellsWithDistance(place, ring)),
    };
}
