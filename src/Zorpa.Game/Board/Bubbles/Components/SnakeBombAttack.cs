/*
 * Turns a bomb that reaches the trigger's cell into damage for the Snake there. DoAction takes the
 * delay and the bomb from the arguments by position, and Attack runs only after that delay, so the
 * boss is looked up as the board stands then.
 */
namespace Zorpa;

/// <summary>A bomb that reaches the boss hurts it, once.</summary>
public sealed class SnakeBombAttack : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (args is [float delay, _, Bubble bomb, ..]) Util.DelayedAction(() => Attack(bubble, bomb), delay);
    }

    private static void Attack(Bubble trigger, Bubble bomb)
    {
        if (trigger.ParentCell?.GetOnCellObject(OnCellObjectType.Boss) is not Snake boss || !boss.IsBombAffective(bomb)) return;
        // A bubble type without a damage value does no harm here, but still goes on the boss's
        // bomb list below.
        if (DamageOf(bomb.BubbleType) is { } damage) boss.TakeDamage(damage, bomb.BubbleType, [trigger], isCounted: true);
        boss.AddBombList(bomb);
    }

    private static int? DamageOf(BubbleType bomb) => bomb switch
    {
        BubbleType.MiniBomb => Snake.SNAKE_DAMAGE_4BOMB,
        BubbleType.LineBomb => Snake.SNAKE_DAMAGE_5BOMB,
        BubbleType.BigBomb => Snake.SNAKE_DAMAGE_6BOMB,
        BubbleType.MegaBomb => Snake.SNAKE_DAMAGE_7BOMB,
        BubbleType.MediumBomb => Snake.SNAKE_DAMAGE_MEDIUM,
        BubbleType.CrossBomb => Snake.SNAKE_DAMAGE_CROSS,
        _ => null,
    };
}
