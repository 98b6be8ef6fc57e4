/*
 * Tells LightningPop which bubbles to hit, when, and how they look when selected; the targets are
 * those with the bomb's ID.
 */
namespace Zorpa;

/// <summary>Takes all bubbles of the bomb's own colour.</summary>
public sealed class SameColorPop : LightningPop
{
    public override List<Cell> GetPopList(Bubble bubble)
    {
        var own = Game.Grid.GetCell(bubble.Pos3);
        var cells = Game.Grid.GetCellList().FindAll(cell => cell != own && cell.HasBubble() && cell.BubbleID == bubble.ID);
        // Kept out of the search above, so it is listed once, at the end, even without a bubble.
        if (own.Exists()) cells.Add(own);
        return cells;
    }

    protected override List<Bubble> PickTargets(Bubble bomb) => Game.Grid.PickBubblesWithType(bomb.ID);

    protected override float SecondsToHit(float delay) => Game.POP_DELAY + delay + PopManager.RAINBOW_EFFECT_TIME;

    protected override void Select(Bubble target) => target.PlayAnimation(Bubble.BubbleAnimation.Select(target.Life + 1));
}
