using System.Numerics;

namespace Zorpa;

// How visitors get past each other.
public sealed partial class PolyNavAgent
{
    /// <summary>Who meets somebody face to face keeps right, so that both don't step to the same side.</summary>
    private const float FaceToFace = 0.1f;

    /// <summary>
    /// Somebody past whom there is no way. Who steps aside for one and finds another there gives up, instead of going to and fro
    /// between both.
    /// </summary>
    private PolyNavAgent? FindBarring()
    {
        if (FindAhead() is not { } other) return null;
        var isFree = _passed.Exists() ? other == _passed && !IsTouching(other) : GoAround(other);
        return isFree ? null : other;
    }

    private PolyNavAgent? FindAhead()
    {
        if (!HasPath) return null;
        var position = CurrentPosition;
        var way = Vector2.Normalize(NextPoint - position);
        foreach (var other in Enabled)
        {
            var gap = other.CurrentPosition - position;
            if (gap.LengthSquared() >= AvoidRadius * AvoidRadius || Vector2.Dot(gap, way) <= 0 || other == this) continue;
            if (MathF.Abs(Vector2.Dot(gap, RightOf(way))) < BodyWidth) return other;
        }
        return null;
    }

    private bool GoAround(PolyNavAgent other)
    {
        if (Vector2.Distance(NextPoint, other.CurrentPosition) < AvoidRadius) return false;
        var right = RightOf(Vector2.Normalize(NextPoint - CurrentPosition));
        var isOnRight = Vector2.Dot(other.CurrentPosition - CurrentPosition, right) > FaceToFace;
        return Pass(other, isOnRight ? -right : right) || Pass(other, isOnRight ? right : -right);
    }

    private bool Pass(PolyNavAgent other, Vector2 side)
    {
        var (map, beside) = (CurrentNavMap!, other.CurrentPosition + side * AvoidRadius);
        if (!map.PointIsValid(beside) || !map.CheckLos(CurrentPosition, beside) || !map.CheckLos(beside, NextPoint)) return false;
        foreach (var third in Enabled)
            if (third != this && third != other && Vector2.Distance(third.CurrentPosition, beside) < BodyWidth) return false;
        _activePath.Insert(0, beside);
        _passed = other;
        return true;
    }

    private bool IsTouching(PolyNavAgent other) => Vector2.Distance(CurrentPosition, other.CurrentPosition) < BodyWidth;

    private static Vector2 RightOf(Vector2 way) => new(way.Y, -way.X);
}
