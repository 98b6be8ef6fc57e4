using System.Numerics;

namespace Zorpa;

// The way of a ball from the hands into its cell.
public partial class Shooter
{
    private const float UnitsPerSecond = 25;
    private const float CurvedFlightTime = 1;
    private const int CurvePositions = 5;

    /// <summary>Seconds in which the trail behind a ball that has landed draws back into it.</summary>
    private const float TrailTime = 0.13f;

    /// <summary>Cosine of 75°: 30° around straight up are the middle.</summary>
    private const double SideShare = 0.25881906749121936;

    private static readonly Vector3 CurvedFlightScale = new(1.5f, 1.5f, 1);

    /// <summary>To which side the visitor throws.</summary>
    public enum FireDirection { LEFT, CENTER, RIGHT }

    /// <summary>Throws the ball straight into the cell.</summary>
    public void Fire(Cell target)
    {
        if (!_shootBubble.Exists()) return;
        var bubble = _shootBubble;
        _shootBubble = null;
        bubble.AttachWithSortLayer(Object, SortingLayer.ONINGAMEUI);
        var goal = target.Transform.Position;
        var flightTime = Math.Min(MinShootTime, Vector3.Distance(bubble.Transform.Position with { Z = 0 }, goal) / UnitsPerSecond);
        PlayShoot(DirectionTo(goal));
        ShowTrail(bubble, flightTime);
        bubble.Shoot();
        MakeRoom(target, bubble);
        Move.MoveLinear(new MoveInfo(
            bubble.Object,
            goal with { Z = bubble.Transform.Position.Z },
            flightTime,
            callback: () => Land(bubble, target, isHeard: true)));
    }

    /// <summary>Sends any ball to the cell, in a wide bow. The player's own balls stay.</summary>
    public void CurvedFire(Bubble bubble, Cell target)
    {
        bubble.AttachWithSortLayer(Object, SortingLayer.ONINGAMEUI);
        MakeRoom(target, bubble);
        bubble.Shoot();
        ShowTrail(bubble, CurvedFlightTime);
        bubble.Transform.LocalRotation = Quaternion.Identity;
        var goal = target.Transform.Position with { Z = bubble.Transform.Position.Z };
        Move.CurvedMove(new MoveInfo(bubble.Object, goal, CurvedFlightTime, callback: () => Land(bubble, target, isHeard: false)), CurvePositions);
        const float half = CurvedFlightTime / 2;
        Move.ScaleLinear(new ScaleInfo(bubble.Object, CurvedFlightScale, Vector3.One, half,
            () => Move.ScaleLinear(new ScaleInfo(bubble.Object, Vector3.One, CurvedFlightScale, half))));
    }

    /// <summary>It leaves the face of the ball free.</summary>
    private static void ShowTrail(Bubble bubble, float flightTime)
    {
        var (trail, colour) = (EffectFactory.Instance.InstantiateEffect(EffectIdentifier.SHOT_TRAIL), bubble.BubbleColor);
        trail.Attach(bubble.Object);
        trail.Object.Get<Trail>()?.ColourOverLength = new(colour.WithAlpha(0), colour, colour.WithAlpha(0.5f), colour.WithAlpha(0));
        trail.SimulateNCollect(flightTime + TrailTime);
    }

    private FireDirection DirectionTo(Vector3 goal)
    {
        var way = Vector3.Normalize((goal - _hands.Transform.Position) with { Z = 0 });
        double left = -way.X;
        return left > SideShare ? FireDirection.LEFT : left > -SideShare ? FireDirection.CENTER : FireDirection.RIGHT;
    }

    /// <summary>Who lies there goes before the ball arrives. A bomb stays: it is set off.</summary>
    private static void MakeRoom(Cell target, Bubble shot)
    {
        if (shot.IsBaseBubbleType && target.Bubble is { } there && !there.IsSpecialBomb()) there.Disappear();
    }

    private static void Land(Bubble bubble, Cell cell, bool isHeard)
    {
        if (cell.BubbleType == BubbleType.Normal) Game.Grid.PickBubbleIgnorePickableAt(cell.Pos3)?.RemoveSelfWithoutMissionUpdate(0);
        // A bomb isn't set off while time stands still. It stays below the ball until then.
        if (Game.IsTimeStopped && cell.Bubble?.IsSpecialBomb() == true)
            cell.PushBubbleWithoutUpdatePosition(bubble);
        else cell.Bubble = bubble;
        if (isHeard && cell.GetPopCount() < Cell.CellGrid.MIN_POP_NUM) SoundManager.PlaySfx("bubble_global");
        foreach (var neighbour in cell.NeighborCells()) neighbour.Bubble?.DoNeighborAttached();
        bubble.DoArrive();
    }
}
