using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Tells whether two forms without dents overlap. All differences between a point of one and a point of the other
/// make a form without dents too, and that one holds zero exactly when the two share a point. So a triangle of its
/// furthest points is moved towards zero until it holds it or can't get there.
/// </summary>
internal static class Convex
{
    /// <summary>Round forms that just touch could be followed for ever.</summary>
    private const int Patience = 8;

    public static bool Overlap<TFirst, TSecond>(TFirst first, TSecond second) where TFirst : IConvex where TSecond : IConvex
    {
        var a = Difference(first, second, Vector2.UnitX);
        var b = Difference(first, second, -a);
        if (Vector2.Dot(b, a) >= 0) return false;

        for (var i = 0; i < Patience; i++)
        {
            var towardsZero = Across(b - a);
            if (Vector2.Dot(towardsZero, a) > 0) towardsZero = -towardsZero;
            var c = Difference(first, second, towardsZero);
            if (Vector2.Dot(c, towardsZero) <= 0) return false;

            if (IsZeroBeyond(a, c, b)) b = c;
            else if (IsZeroBeyond(b, c, a)) a = c;
            else return true;
        }
        return false;
    }

    /// <summary>The point of a circle around zero that lies furthest in a direction.</summary>
    public static Vector2 Reach(Vector2 direction, float radius) =>
        direction == default ? default : Vector2.Normalize(direction) * radius;

    /// <summary>The corner of a rectangle that lies furthest in a direction.</summary>
    public static Vector2 Corner(Bounds rectangle, Vector2 direction) => new(
        direction.X < 0 ? rectangle.Min.X : rectangle.Max.X,
        direction.Y < 0 ? rectangle.Min.Y : rectangle.Max.Y);

    private static Vector2 Difference<TFirst, TSecond>(TFirst first, TSecond second, Vector2 direction)
        where TFirst : IConvex where TSecond : IConvex =>
        first.Furthest(direction) - second.Furthest(-direction);

    /// <summary>Whether the line from one corner to another has zero on one side and the third corner on the other.</summary>
    private static bool IsZeroBeyond(Vector2 from, Vector2 to, Vector2 third)
    {
        var across = Across(to - from);
        return Vector2.Dot(across, -from) * Vector2.Dot(across, third - from) < 0;
    }

    private static Vector2 Across(Vector2 line) => new(-line.Y, line.X);
}
