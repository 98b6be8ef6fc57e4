using System.Collections;

namespace Zorpa;

/// <summary>The visitor throws its ball there, and takes the next one.</summary>
public class ShootToPos : SkillPreviewComponent
{
    private const float FlightTime = 0.5f;

    [Authored] private Pos3 _shootPos;

    /// <summary>Of the ball that comes after the next one.</summary>
    [Authored] private MapEditor_BubbleColor _bubbleColor;

    public override IEnumerator DoAction(ISkillCaster caster, params object?[] args)
    {
        if (Game.Grid.GetCell(_shootPos) is not { } target || Game.Shooter is not SkillPreviewShooter shooter) yield break;
        shooter.Fire(target);
        yield return Util.WaitForSeconds(FlightTime);
        if (Game.BubbleFactory.IndexToBubbleHash(_bubbleColor.ToIndex()) is { } colour) Game.BubbleFactory.ReserveShootBubbleBy(colour);
        shooter.BringNextShootingBubble();
    }
}
