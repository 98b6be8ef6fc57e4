/*
 * Strikes the bubbles of one kind, set in content, through the course that LightningPop lays down.
 * It supplies the targets, the time to the hit and their look while they wait.
 */
namespace Zorpa;

/// <summary>Takes all bubbles of a kind, after a show of its own length.</summary>
public sealed class BubbleTypePop : LightningPop
{
    private const float ShowTime = PopManager.SUPERBOMB_EFFECT_TIME + PopManager.RAINBOW_EFFECT_TIME + 0.15f;

    [Authored] public BubbleType BubbleType;

    public override List<Cell> GetPopList(Bubble bubble) =>
        Game.Grid.GetCellList().FindAll(cell => cell.Bubble?.BubbleType == BubbleType);

    protected override List<Bubble> PickTargets(Bubble bomb) => Game.Grid.PickBubblesWithBubbleType(BubbleType);

    /// <summary>
    /// The delay shifts only the selecting in Bomb; the time to the hit is the same for every
    /// delay.
    /// </summary>
    protected override float SecondsToHit(float delay) => Game.POP_DELAY + ShowTime;

    protected override void Select(Bubble target) => target.PlayAnimation(Bubble.BubbleAnimation.Select(target.Life));

    /// <summary>
    /// The base leaves BombBubble null, so it is added to the copy.
    /// </summary>
    protected override BubblePopInfo Strike(Bubble bomb, List<Bubble?> targets, float seconds) =>
        base.Strike(bomb, targets, seconds) with { BombBubble = bomb };
}
