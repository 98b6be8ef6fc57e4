/*
 * Lays down the course of a lightning bomb, while subclasses choose the targets, the timing and
 * the look. Bomb picks the bomb and its targets, marks the targets after the delay, and pushes two
 * pops that share one hit time.
 */
namespace Zorpa;

/// <summary>Lightning from the bomb to all bubbles of a sort, wherever they are.</summary>
public abstract class LightningPop : BasePopComponent
{
    public override void Bomb(Bubble bubble, float delay)
    {
        var own = Game.Grid.PickBubbleAt(bubble.Pos3);
        var targets = PickTargets(bubble);
        var seconds = SecondsToHit(delay);
        foreach (var target in targets) target.DelayedAction(() => Select(target), delay);
        // The bomb pops apart from its targets, as RainbowCenter, which IsComboPass counts as no
        // combo.
        if (own.Exists()) Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(seconds, [own], PopType.RainbowCenter));
        if (targets.Count > 0) Game.Pops.PushPopInfo(Strike(bubble, [.. targets], seconds));
    }

    protected abstract List<Bubble> PickTargets(Bubble bomb);

    protected abstract float SecondsToHit(float delay);

    /// <summary>Shows that it will be hit.</summary>
    protected abstract void Select(Bubble target);

    protected virtual BubblePopInfo Strike(Bubble bomb, List<Bubble?> targets, float seconds) =>
        BubblePopInfo.GetSinglePopInfo(seconds, targets, PopType, affectedType: bomb.BubbleType) with { RainbowPos3 = bomb.Pos3 };
}
