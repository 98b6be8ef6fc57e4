using System.Numerics;

namespace Zorpa;

// A bubble comes out of its pool and goes back many times a stage. Each time is a use of its own.
public partial class Bubble
{
    private int _use;
    private bool _isLeaving;
    private PictureLook[] _looks = [];

    /// <summary>It lies in its pool, and nobody has it.</summary>
    public bool IsCollected { get; private set; }

    public override void Init()
    {
        base.Init();
        _looks = [.. FindPictures().Select(picture => new PictureLook(picture))];
    }

    /// <summary>Does something later, unless the bubble has gone back to its pool by then, or lay there already.</summary>
    public void DelayedAction(Action action, float seconds)
    {
        var use = _use;
        Util.DelayedAction(() =>
        {
            if (use == _use && !IsCollected && this.Exists()) action();
        }, seconds);
    }

    /// <summary>Goes back now or after some seconds, and counts towards the goals, once.</summary>
    public override void RemoveSelf(float seconds)
    {
        if (IsCollected) return;
        var isFirst = !_isLeaving;
        _isLeaving = true;
        RemoveSelfWithoutMissionUpdate(seconds);
        if (!isFirst) return;
        // What flies to the goals leaves right after the pop, long before the bubble itself.
        var delay = seconds <= 0 ? 0 : Math.Max(seconds - PopManager.COLLECT_WAIT_TIME + PopManager.TRAIL_WAIT_TIME, 0);
        Game.StageClear.UpdateMission(Name, TrailColor, Object, delay);
    }

    public override void RemoveSelfWithoutMissionUpdate(float seconds)
    {
        if (seconds <= 0) Collect();
        else DelayedAction(Collect, seconds);
    }

    /// <summary>For the factory: somebody gets it.</summary>
    internal void BeginUse()
    {
        _use++;
        IsCollected = false;
    }

    /// <summary>For the factory: it is as good as new for the next one who gets it, and nobody's plans reach it any more.</summary>
    internal virtual void EndUse()
    {
        (IsCollected, _isLeaving, HammerOn) = (true, false, false);
        (ParentCell, WarpMovePhase, _beforeSortingLayer) = (null, MOVEPHASE_START, "");
        _swing?.Stop();
        Transform.LocalScale = Vector3.One;
        Transform.LocalRotation = Quaternion.Identity;
        foreach (var look in _looks) look.Restore();
    }

    private void Collect() => Game.BubbleFactory.CollectBubble(this);
}
