using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Sleeps over several cells. The first pop in one of them sets it free, and it flies to its goal.</summary>
public class Slime : BaseOnCellObject
{
    // Seconds for which it trembles, draws itself together, and is seen where it arrived. Near the end of the second it is heard
    // to count.
    private const float WaitTime = 0.7f;
    private const float PopAnimTime = 0.66f;
    private const float RemoveWaitTime = 0.6f;
    private const float CountTime = 0.633f;

    private const int Stations = 7;

    /// <summary>Seconds of the flight.</summary>
    [Authored] public float MoveTime = 0.4f;

    // How far the flight bends to the side, and where on the way it does so.
    [Authored] private float _curveOffsetMin;
    [Authored] private float _curveOffsetMax;
    [Authored] private float _curvePointMin;
    [Authored] private float _curvePointMax;

    /// <summary>Its size over the flight: this one where the curve is 0, and its own where it is 1.</summary>
    [Authored] private float _scaleEnd;

    [Authored] private Curve _scaleCurve = null!;

    /// <summary>While anything lies over it, it only stirs.</summary>
    public override void OnPop()
    {
        if (ParentCells.Exists(cell => cell.TopObject != this))
        {
            PlayAnimation("Stir");
            return;
        }
        foreach (var cell in ParentCells) cell.PopCellObject(this);
        Game.Pops.AccumulateAchievementPopResult(Name);
        RemoveSelf(0);
    }

    public override void OnHammerUsed() => OnPop();

    public override void OnBigHammerUsed() => OnPop();

    /// <summary>Something popped beside it.</summary>
    public override void OnArrange()
    {
        if (ParentCells.Exists(cell => cell.NeighborCells().Any(beside => beside.IsAttachable() && !beside.HasBubble()))) PlayAnimation("Stir");
    }

    public override void RemoveSelf(float delayTime)
    {
        Game.StageClear.UpdateMissionWithoutTrail(SlimeTypeHelper.Goal, WaitTime + PopAnimTime + MoveTime, decrease: false);
        PlayAnimation("Wake");
        Util.Run(Leave(delayTime));
    }

    /// <summary>In a stage that doesn't ask for slimes, it stays where it is.</summary>
    public void MoveToMissionUi()
    {
        if (Game.StageClear.GetChecker(SlimeTypeHelper.Goal) is not { } checker) return;
        var (start, goal) = (Transform.Position, checker.Point.Transform.Position);
        var (way, destination) = (goal - start, goal - Vector3.UnitY * 0.15f);
        var side = destination.X > start.X ? Vector3.UnitZ : -Vector3.UnitZ;
        var wayPoint = start + way * RandomHelper.Random(_curvePointMin, _curvePointMax)
            + Vector3.Cross(Vector3.Normalize(way), side) * RandomHelper.Random(_curveOffsetMin, _curveOffsetMax);
        Move.BezierMoveObject(Object, MoveTime * Game.ActionTimeScale, start, wayPoint, destination, Vector3.Zero, Stations, Ease.Linear);
        Run(LerpScale());
    }

    private IEnumerator Leave(float delayTime)
    {
        yield return Util.WaitForSeconds(WaitTime);
        SoundManager.PlaySfx("bubble_alien");
        PlayAnimation("Pop");
        yield return Util.WaitForSeconds(CountTime);
        SoundManager.PlaySfx("bubble_number");
        yield return Util.WaitForSeconds(PopAnimTime - CountTime);
        PlayAnimation("Fly");
        MoveToMissionUi();
        yield return Util.WaitForSeconds(MoveTime + RemoveWaitTime);
        base.RemoveSelf(delayTime);
    }

    private IEnumerator LerpScale()
    {
        var watch = new GameWatch();
        while (!watch.HasPassed(MoveTime))
        {
            var scale = float.Lerp(_scaleEnd, 1, _scaleCurve.At(watch.ShareOf(MoveTime)));
            Transform.LocalScale = new Vector3(scale, scale, 1);
            yield return null;
        }
    }
}
