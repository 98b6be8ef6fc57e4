/*
 * Queues the bubble's own pop first, then picks a random cell and queues the bubbles that match
 * its ID as a Rainbow pop.
 */
namespace Zorpa;

/// <summary>Goes, and takes all bubbles of one colour that it finds by chance.</summary>
public sealed class RandomColorPop : BasePopComponent
{
    public override void Bomb(Bubble bubble, float delay)
    {
        var grid = Game.Grid;
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(delay, [grid.PickBubbleIgnorePickableAt(bubble.Pos3)], PopType.NoAroundPop));
        if (grid.GetRandomCellsHasNormalBubble(1).FirstOrDefault() is not { } cell) return;
        var targets = grid.PickBubblesWithType(cell.Bubble!.ID);
        if (targets.Count == 0) return;
        foreach (var target in targets) target.DelayedAction(target.Select, delay);
        // StartPop takes POP_DELAY and 0.55 off again for the lightning, so at a time scale of 1
        // it leaves at delay.
        var seconds = Game.POP_DELAY + delay + PopManager.RAINBOW_EFFECT_TIME;
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(seconds, [.. targets], PopType.Rainbow) with { RainbowPos3 = bubble.Pos3 });
    }
}
