/*
 * Puts the bomb's place and three upward ways into a single part with one DelayTime. Ways gives
 * the cells for the fire and for GetPopList, while Bomb picks the bubbles itself. Without IsFire
 * the region list is null, and PopManager then plays no burning.
 */
namespace Zorpa;

/// <summary>Takes the bubbles above the bomb, in three directions, all at once.</summary>
public sealed class ThreeWayPop : BasePopComponent
{
    /// <summary>How many cells far.</summary>
    [Authored] public int Power;

    /// <summary>The cells on its ways burn, as with a bomb.</summary>
    [Authored] public bool IsFire = true;

    public override void Bomb(Bubble bubble, float delay)
    {
        var grid = Game.Grid;
        var place = bubble.Pos3;
        Push(bubble,
        [
            new BubblePopSubInfo
            {
                // These picks must follow the same directions and Power as Ways, or the bubbles
                // that pop would differ from the cells that burn or are listed.
                BubbleList =
                [
                    grid.PickBubbleAt(place),
                    .. grid.PickUpBubbles(place, Power),
                    .. grid.PickLeftUpBubbles(place, Power),
                    .. grid.PickRightUpBubbles(place, Power),
                ],
                DelayTime = Game.POP_DELAY + delay,
                SpecialRegionPos3List = IsFire ? Burning(Ways(place)) : null,
            },
        ]);
    }

    public override List<Cell> GetPopList(Bubble bubble) => GetPopList(bubble.Pos3);

    public override List<Cell> GetPopList(Cell cell) => GetPopList(cell.Pos3);

    private List<Cell> GetPopList(Pos3 place)
    {
        var ways = Ways(place);
        if (Game.Grid.GetCell(place) is { } own) ways.Insert(0, own);
        // Filters last, so the bomb's own cell is dropped too when it holds no bubble.
        return ways.FindAll(cell => cell.HasBubble());
    }

    private List<Cell> Ways(Pos3 place) =>
        [.. Game.Grid.PickUpCells(place, Power), .. Game.Grid.PickLeftUpCells(place, Power), .. Game.Grid.PickRightUpCells(place, Power)];
}
