namespace Zorpa;

/// <summary>Jelly over a friend. A turn in which none of it popped ends with one more friend covered.</summary>
public class JellyBubble : Bubble
{
    /// <summary>Seconds until it has reached the next friend.</summary>
    private const float ReachTime = 0.24f;

    /// <summary>Seconds until it has closed over them.</summary>
    private const float SpreadTime = 0.5f;

    /// <summary>Where it must spread next, one after another. While a place waits here, there is no other.</summary>
    public static List<Pos3> ReservedPos => Game.Grid.ReservedJellyPlaces;

    public override void PlayPopSound() => SoundManager.PlaySfx("bubble_jelly_pop");

    /// <summary>The first one that is told spreads for all of them.</summary>
    public override void DoEndTurn()
    {
        base.DoEndTurn();
        if (!Game.Pops.IsPoppedOnThisCycle(BubbleType) && !Game.Grid.WorkingBubbleTypesOnThisTurn.Contains(BubbleType)) DoAction(ChooseCell());
    }

    /// <summary>Spreads there, unless there is no such cell.</summary>
    public void DoAction(Cell? targetCell)
    {
        if (!targetCell.Exists()) return;
        Game.Grid.AddWorkedCells(targetCell);
        Game.Grid.WorkingBubbleTypesOnThisTurn.Add(BubbleType);
        var jelly = Game.BubbleFactory.BuildBubble(BubbleType);
        targetCell.PushBubble(jelly);
        ShowSpread(jelly, targetCell);
        Game.StageClear.Notify(Name, 1);
        Game.StageClear.NotifyUI(Name);
    }

    /// <summary>Any friend beside any jelly, all equally likely.</summary>
    private Cell? ChooseCell()
    {
        var cells = Game.Grid.GetBubbleByType(BubbleType)
            .SelectMany(jelly => Game.Grid.GetNearNotWorkedCellAndType(BubbleType, jelly!.Pos3))
            .Distinct()
            .ToList();
        if (ReservedPos.Count == 0) return RandomHelper.Random(cells);
        var reserved = cells.Find(cell => cell.Pos3 == ReservedPos[0]);
        if (reserved.Exists()) ReservedPos.RemoveAt(0);
        return reserved;
    }

    /// <summary>It stretches over from a neighbour, and closes over the friend when it has arrived. The turn waits for that.</summary>
    private void ShowSpread(Bubble jelly, Cell target)
    {
        SoundManager.PlaySfx("bubble_jelly_appear");
        Game.Cycle.HoldPhase(jelly, SpreadTime);
        if (target.NeighborCells().Select(cell => cell.Bubble).OfType<JellyBubble>().FirstOrDefault() is { } source) source.Reach(target);
        jelly.Deactive();
        jelly.DelayedAction(() =>
        {
            jelly.ActiveWithoutComponent();
            jelly.Appear();
        }, ReachTime);
    }

    private void Reach(Cell target)
    {
        PlayAnimation("Nudge");
        var way = target.Transform.Position - Transform.Position;
        var arm = TakeEffect(EffectIdentifier.JELLY_EFFECT);
        arm.Transform.LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        arm.SimulateNCollect(SpreadTime);
    }
}
