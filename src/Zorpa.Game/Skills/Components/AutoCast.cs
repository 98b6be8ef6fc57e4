using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Throws bubbles of any colour into the board, as fast as nobody else.</summary>
public sealed class AutoCast : BaseSkillActionComponent
{
    /// <summary>Seconds until all have landed, and the player's own ball is back in the hands.</summary>
    private const float ACTION_TIME = 1.5f;

    [SkillKeyProperty] public int MinCount;
    [SkillKeyProperty] public int MaxCount;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var count = DrawCount(caster, nameof(MinCount), nameof(MaxCount));
        if (count > 0) Util.Run(Throw(count));
    }

    /// <summary>There is nothing to hit.</summary>
    public override bool IsException(ISkillCaster caster) => !Game.Grid.GetCellList().Exists(cell => cell.Bubble is { BubbleType: BubbleType.Normal });

    private static IEnumerator Throw(int count)
    {
        var shooter = Game.Shooter;
        shooter.HideShootingBubble();
        try
        {
            shooter.PlayShoot(Shooter.FireDirection.CENTER);
            List<Cell> targets = [];
            while (targets.Count < count)
            {
                // A small board is hit more than once in the same places.
                var more = Game.Grid.GetRandomCellsHasNormalBubble(count - targets.Count).ToList();
                if (more.Count == 0) break;
                targets.AddRange(more);
            }
            foreach (var target in targets) Throw(target);
            yield return Util.WaitForSeconds(ACTION_TIME);
        }
        finally
        {
            shooter.ShowShootingBubble();
            shooter.PlayIdle();
        }
    }

    private static void Throw(Cell target)
    {
        var bubble = Game.BubbleFactory.BuildBubble();
        bubble.Attach(Game.Shooter.CurrentBubbleHolder);
        (bubble.Transform.LocalScale, bubble.Transform.LocalPosition) = (Vector3.One, Vector3.Zero);
        Game.Shooter.CurvedFire(bubble, target);
    }
}
