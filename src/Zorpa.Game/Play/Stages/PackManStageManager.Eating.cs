using System.Collections;

namespace Zorpa;

// A step of a path-walker. Where it comes there is a hole afterwards, and it stands in it.
public partial class PackManStageManager
{
    private const float POP_TIME = 0.3f;
    private const float APPEAR_TIME = 0.6f;
    private const float HIT_TIME = 0.5f;

    /// <summary>Seconds from one cell to the next.</summary>
    private const float StrollTime = 0.7f;

    /// <summary>So long one still sees what is eaten: until the mouth is there.</summary>
    private const float BiteTime = 0.3f;

    /// <summary>What the cells held that each walker ate, the oldest first.</summary>
    private readonly Dictionary<Bubble, List<RestoreInfo>> _packManStomach = [];

    /// <summary>Cells that are off the board and may come back.</summary>
    private readonly List<Cell> _eatCells = [];

    /// <summary>Who is on its way to the next cell.</summary>
    private readonly List<Bubble> _workingPackManList = [];

    /// <summary>One step, unless it still digests. A walker never eats another one: it waits until that one has gone on.</summary>
    private void GoOn(PackmanBubble eater, List<PackmanBubble> all)
    {
        if (eater.Life > 1) return;
        eater.Default();
        if (eater.Life > 0) return;
        eater.Life = 1;
        if (WayOf(eater) is not [var next, ..] || all.Exists(other => other.Pos3 == next)) return;
        Game.Stage.ProcessPathView(eater, next);
        Util.Run(Eat(eater, eater.Pos3, next));
    }

    private IEnumerator Eat(PackmanBubble eater, Pos3 place, Pos3 next)
    {
        _workingPackManList.Add(eater);
        try
        {
            Game.Grid.PickBubbleIgnorePickableAt(place);
            eater.Pos3 = next;
            eater.PlayPopEffect();
            eater.PlayAnimation("Pop");
            Tween.Move(eater.Transform, Game.Grid.Transform.Position + next.ToVector3(), StrollTime);
            SoundManager.PlaySfx("bubble_packmen_move");
            yield return Util.WaitForSeconds(POP_TIME);
            // Something else may have taken it off the board meanwhile.
            if (eater.IsCollected) yield break;

            eater.PlayAnimation("Appear");
            var isHit = Swallow(eater, place, next);
            if (isHit) eater.Life++;
            yield return Util.WaitForSeconds(APPEAR_TIME);
            if (eater.IsCollected) yield break;

            if (isHit) yield return BeHit(eater);
            else eater.PlayAnimation("AppearEnd");
        }
        finally
        {
            _workingPackManList.Remove(eater);
        }
    }

    /// <summary>Takes the place of the cell and of all that it holds. True when something of that explodes.</summary>
    private bool Swallow(PackmanBubble eater, Pos3 place, Pos3 next)
    {
        var cell = Game.Grid.GetCell(next);
        if (!_packManStomach.TryGetValue(eater, out var eaten)) _packManStomach.Add(eater, eaten = []);
        eaten.Add(new RestoreInfo
        {
            PackManPos = place,
            Pos = next,
            BubbleRestoreInfos = cell?.AllBubbleInfos ?? [],
            OnCellObjectRestoreInfos = cell?.AllOnCellObjectInfos ?? [],
        });
        var bubbles = Game.Grid.PickAllBubblesAt(next);
        bubbles.ForEach(Vanish);
        // Where somebody has eaten before, there is a hole already.
        if (cell is not InvisibleCell)
        {
            if (cell.Exists()) TakeOff(cell);
            cell = AttachCellByUnit(new Unit { Pos = next, CellType = Cell.CellType.INVISIBLE });
        }
        cell.PushAndAttachBubble(eater);
        Game.StageClear.Recount();
        return bubbles.Exists(bubble => bubble.IsSpecialBomb());
    }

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
    }

    private static IEnumerator BeHit(Bubble eater)
    {
        Move.Shake(0.4f, 0.07f, Game.Grid.Object);
        eater.PlayAnimation("Hit");
        SoundManager.PlaySfx("bubble_packmen_hit");
        yield return Util.WaitForSeconds(HIT_TIME);
        SoundManager.PlaySfx("bubble_packmen_stun");
        eater.PlayAnimation("Holding");
    }
}
