using System.Collections;

namespace Zorpa;

// A step of a path-walker. It stands in the hole that is left of the cell.
public partial class PackManStageManager
{
    private const float POP_TIME = 0.3f;
    private const float APPEAR_TIME = 0.6f;
    private const float HIT_TIME = 0.5f;

    /// <summary>Seconds from one cell to the next.</summary>
    private const float StrollTime = 0.7f;

    /// <summary>Seconds until the mouth shuts. So long one still sees what is eaten.</summary>
    private const float BiteTime = 0.3f;

    /// <summary>Who is on its way to the next cell.</summary>
    private readonly List<Bubble> _workingPackManList = [];

    /// <summary>What each walker has found in the cells that it went to, the oldest first.</summary>
    private readonly Dictionary<Bubble, List<RestoreInfo>> _packManStomach = [];

    /// <summary>Cells that are off the board, and may come back.</summary>
    private readonly List<Cell> _eatCells = [];

    /// <summary>One step, unless it still digests. Walkers don't eat each other: one waits until the other has gone on.</summary>
    private void GoOn(PackmanBubble walker, List<PackmanBubble> all)
    {
        if (walker.Life > 1) return;
        walker.Default();
        if (walker.Life > 0) return;
        walker.Life = 1;
        if (WayFrom(walker.Pos3, walker) is not [var next, ..] || all.Exists(other => other.Pos3 == next)) return;
        ProcessPathView(walker, next);
        Util.Run(Eat(walker, walker.Pos3, next));
    }

    private IEnumerator Eat(PackmanBubble walker, Pos3 place, Pos3 next)
    {
        _workingPackManList.Add(walker);
        try
        {
            Leave(place);
            walker.Pos3 = next;
            walker.PlayPopEffect();
            walker.PlayAnimation("Pop");
            Tween.Move(walker.Transform, Game.Grid.PlaceOf(next), StrollTime);
            SoundManager.PlaySfx("bubble_packmen_move");
            yield return Util.WaitForSeconds(POP_TIME);
            // It may have been taken off the board meanwhile.
            if (walker.IsCollected) yield break;

            walker.PlayAnimation("Appear");
            var isHit = Swallow(walker, place, next);
            if (isHit) walker.Life++;
            yield return Util.WaitForSeconds(APPEAR_TIME);
            if (walker.IsCollected) yield break;

            if (isHit) yield return BeHit(walker);
            else walker.PlayAnimation("AppearEnd");
        }
        finally
        {
            _workingPackManList.Remove(walker);
        }
    }

    /// <summary>Where it began, there is a cell like any other, which fills again.</summary>
    private static void Leave(Pos3 place)
    {
        var cell = Game.Grid.GetCell(place)!;
        cell.PickBubbleIgnorePickable();
        if (cell.IsAttachable()) Game.Grid.ChangedCellList.Add(cell);
    }

    /// <summary>Takes the place of a cell and of all that it holds. True when something of that explodes.</summary>
    private bool Swallow(PackmanBubble walker, Pos3 place, Pos3 next)
    {
        var cell = Game.Grid.GetCell(next) ?? DigHole(next);
        if (!_packManStomach.TryGetValue(walker, out var eaten)) _packManStomach.Add(walker, eaten = []);
        eaten.Add(new RestoreInfo
        {
            PackManPos = place,
            Pos = next,
            BubbleRestoreInfos = cell.AllBubbleInfos,
            OnCellObjectRestoreInfos = cell.AllOnCellObjectInfos,
        });
        var bubbles = cell.PickAllBubbles();
        bubbles.ForEach(Vanish);
        // Somebody may have eaten here before.
        if (cell is not InvisibleCell)
        {
            TakeOff(cell);
            cell = DigHole(next);
        }
        cell.PushAndAttachBubble(walker);
        Game.StageClear.Recount();
        return bubbles.Exists(bubble => bubble.IsSpecialBomb());
    }

    private Cell DigHole(Pos3 place) => AttachCellByUnit(new Unit { Pos = place, CellType = Cell.CellType.INVISIBLE });

    /// <summary>It counts for no goal.</summary>
    private void Vanish(Bubble bubble)
    {
        bubble.Life = 0;
        bubble.PlayAnimation(Bubble.BubbleAnimation.Default(1));
        bubble.Attach(Object);
        bubble.RemoveSelfWithoutMissionUpdate(BiteTime);
    }

    private void TakeOff(Cell cell)
    {
        Game.Grid.RemoveCell(cell);
        _eatCells.Add(cell);
        // What lies over other cells, too, stays there.
        var left = cell.TopObject?.ParentCells.Find(other => Game.Grid.GetCell(other.Pos3) == other);
        if (left.Exists()) cell.TopObject!.Attach(left.Object);
    }

    private static IEnumerator BeHit(Bubble walker)
    {
        Move.Shake(0.4f, 0.07f, Game.Grid.Object);
        walker.PlayAnimation("Hit");
        SoundManager.PlaySfx("bubble_packmen_hit");
        yield return Util.WaitForSeconds(HIT_TIME);
        SoundManager.PlaySfx("bubble_packmen_stun");
        walker.PlayAnimation("Holding");
    }
}
