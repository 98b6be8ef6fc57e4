namespace Zorpa;

/// <summary>Bubbles that pop beside the boss hurt it, once for all that pop together.</summary>
public sealed class SnakeAroundAttack : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (args is not [float delay, Bubble popped, _, List<Bubble> together, List<Bubble> around, ..]) return;
        Util.DelayedAction(() =>
        {
            if (bubble.ParentCell?.GetOnCellObject(OnCellObjectType.Boss) is not Snake boss) return;
            boss.TakeDamage(Snake.SNAKE_DAMAGE_AROUND_POP, BubbleType.Normal, around, boss.IsBubbleAffective(popped));
            boss.AddAroundPopList(together);
        }, delay);
    }
}
