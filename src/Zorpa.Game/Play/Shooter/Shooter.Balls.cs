using System.Numerics;

namespace Zorpa;

// The two balls: one in the visitor's hands, the next one beside it. There are never more on show than are left.
public partial class Shooter
{
    private Bubble? _shootBubble;
    private Bubble? _nextBubble;

    /// <summary>The colour that is shot next.</summary>
    public virtual BubbleID? ShootBubbleId => _shootBubble?.ID;

    /// <summary>The colour after it.</summary>
    public virtual BubbleID? NextBubbleId => _nextBubble?.ID;

    /// <summary>Balls were bought, so one more waits even when only one is left.</summary>
    public bool IsContinue { get; set; }

    public virtual bool IsNextBubbleExist() => _nextBubble.Exists();

    public void ReadyToNextBubble()
    {
        Game.Witness?.OnMoment();
        _nextBubble = Game.BubbleFactory.BuildReservedBubble();
        AttachNextBubble();
        if (Game.Instance is not SkillPreviewGame) _nextBubble.Appear();
    }

    public void AttachShootBubble() => Attach(_shootBubble, _hands);

    public void AttachNextBubble() => Attach(_nextBubble, _nextBubbleHolder);

    public void SpawnNextBubble()
    {
        if (HasBalls(1)) BringNextShootingBubble();
    }

    /// <summary>Into the hands, unless they hold one.</summary>
    public void BringNextShootingBubble()
    {
        if (_shootBubble.Exists()) return;
        if (!_nextBubble.Exists()) ReadyToNextBubble();
        (_shootBubble, _nextBubble) = (_nextBubble, null);
        var way = Util.Run(Move.MoveLinearToTransform(new MoveInfoForTransfrom(_shootBubble!.Object, _hands.Transform, BRING_TIME)));
        SoundManager.PlaySfx("bubble_receive");
        PlayChange();
        Util.DelayedAction(() =>
        {
            Util.Stop(way);
            if (HasBalls(2) || IsContinue)
            {
                IsContinue = false;
                ReadyToNextBubble();
            }
            AttachShootBubble();
        }, BRING_TIME);
    }

    /// <summary>Both balls are in their places at once.</summary>
    protected void BringNextShootingBubbleImmediately()
    {
        if (!_nextBubble.Exists()) ReadyToNextBubble();
        (_shootBubble, _nextBubble) = (_nextBubble, null);
        AttachShootBubble();
        ReadyToNextBubble();
        PlayIdle();
    }

    /// <summary>Another colour for the player to shoot.</summary>
    public void ChangeShootingBubble(BubbleID id)
    {
        if (!_shootBubble.Exists()) return;
        RestoreBallLayer();
        ReplaceShootBubble(Game.BubbleFactory.BuildBubble(id, BubbleType.Normal, null));
        _shootBubble!.Appear();
        _shootBubble.PlayBurst();
    }

    /// <summary>Any other colour.</summary>
    public void ChangeShootingBubble()
    {
        if (!_shootBubble.Exists()) return;
        ReplaceShootBubble(Game.BubbleFactory.BuildRandomBubbleExcept(ShootBubbleId is { } id ? [id] : []));
        _shootBubble!.Appear();
    }

    /// <summary>Somebody else uses it up. Null when there is none.</summary>
    public Bubble? StealShootBubble()
    {
        if (!_shootBubble.Exists()) return null;
        var bubble = _shootBubble;
        _shootBubble = null;
        _ballCount--;
        Gesture(IN_IDLE_WARNING);
        if (!HasBalls(1)) Game.Cycle.GoLose();
        return bubble;
    }

    public void HideShootingBubble() => Show(_shootBubble, false);

    public void ShowShootingBubble() => Show(_shootBubble, true);

    private void ReplaceShootBubble(Bubble bubble)
    {
        _shootBubble!.SetSort(SortingLayer.BUBBLE);
        _shootBubble.RemoveSelfWithoutMissionUpdate(0);
        _shootBubble = bubble;
        AttachShootBubble();
    }

    /// <summary>Above the visitor and the plate, and below everything that opens over the stage.</summary>
    private static void Attach(Bubble? bubble, SceneObject holder)
    {
        if (!bubble.Exists()) return;
        bubble.AttachWithSortLayer(holder, SortingLayer.ONINGAMEUI);
        bubble.Transform.LocalPosition = Vector3.Zero;
        bubble.Transform.LocalRotation = Quaternion.Identity;
    }

    private static void Show(Bubble? bubble, bool isSeen) => bubble?.Object.IsActive = isSeen;
}
