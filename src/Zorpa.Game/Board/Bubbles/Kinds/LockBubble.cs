using System.Numerics;

namespace Zorpa;

/// <summary>
/// A lock with a friend inside, by whose colour it is matched. Each hit pops that friend, and another one comes while it has
/// lives left.
/// </summary>
public class LockBubble : Bubble
{
    /// <summary>Where the friend sits, a little smaller than others.</summary>
    [Authored] private SceneObject _inside = null!;

    private Bubble? _currentBubble;

    /// <summary>The colour of the friend inside.</summary>
    public override BubbleID? ID
    {
        get => _currentBubble?.ID ?? base.ID;
        set => base.ID = value;
    }

    public override void DoActive()
    {
        base.DoActive();
        if (!_currentBubble.Exists()) TakeIn(Game.BubbleFactory.BuildRandomBubble());
    }

    /// <summary>A friend of that colour takes the place of the one inside, whom nobody popped.</summary>
    public void Hold(BubbleID colour)
    {
        Game.BubbleFactory.CollectBubble(_currentBubble!);
        TakeIn(Game.BubbleFactory.BuildBubble(colour, BubbleType.Normal, null));
    }

    public override void DoPop(float delayTime)
    {
        base.DoPop(delayTime);
        ChangePop(delayTime);
    }

    public override void DoSpecialMakePop(float delayTime, float effectWaitTime)
    {
        base.DoSpecialMakePop(delayTime, effectWaitTime);
        ChangePop(delayTime + effectWaitTime);
    }

    /// <summary>The friend pops. The next one matches nobody, if there is such a colour; otherwise that match pops, too.</summary>
    public void ChangePop(float delayTime)
    {
        var popped = _currentBubble!;
        if (Life < 1)
        {
            Pop(popped, delayTime);
            return;
        }
        // Another hit of the same moment has its last life.
        if (ParentCell is not { } cell || !cell.HasBubble(this)) return;

        Pop(popped, delayTime);
        // The lock may be gone before this one has burst.
        popped.Object.SetParent(cell.Object);
        popped.RemoveSelfWithoutMissionUpdate(delayTime + PopManager.COLLECT_WAIT_TIME);
        var next = Game.BubbleFactory.BuildRandomBubbleExcept(cell.GetTypesFromNeighborToAvoidPop());
        TakeIn(next);
        next.Deactive();
        next.DelayedAction(() =>
        {
            next.Active();
            next.Appear();
        }, delayTime);
        cell.BubbleID = next.ID;
        foreach (var group in Game.Grid.GetPopListListByTargetCellList([cell]))
            Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(POP_DELAY + delayTime, group, PopType.Matching3));
    }

    /// <summary>The friend goes back to its pool, too.</summary>
    internal override void EndUse()
    {
        base.EndUse();
        if (_currentBubble is { } friend) Game.BubbleFactory.CollectBubble(friend);
        _currentBubble = null;
    }

    private static void Pop(Bubble friend, float delayTime)
    {
        friend.Life = 0;
        friend.DelayedAction(friend.PlayPop, delayTime);
    }

    private void TakeIn(Bubble friend)
    {
        _currentBubble = friend;
        friend.Attach(_inside);
        friend.Transform.LocalPosition = Vector3.Zero;
    }
}
