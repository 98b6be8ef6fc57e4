using System.Numerics;

namespace Zorpa.Engine;

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct Bounds(Vector2 Min, Vector2 Max)
{
    public Vector2 Size => Max - Min;
    public Vector2 Center => (Min + Max) / 2;
    public float Width => Max.X - Min.X;
    public float Height => Max.Y - Min.Y;

    public static Bounds Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);

    public bool Contains(Vector2 point) =>
        point.X >= Min.X && point.X <= Max.X && point.Y >= Min.Y && point.Y <= Max.Y;

    public bool Overlaps(Bounds other) =>
        Min.X <= other.Max.X && other.Min.X <= Max.X && Min.Y <= other.Max.Y && other.Min.Y <= Max.Y;

    public Bounds Including(Bounds other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    public Bounds Wider(Vector2 margin) => new(Min - margin, Max + margin);

    /// <summary>What both have in common; where that is nothing, its size is not positive.</summary>
    public Bounds Within(Bounds other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>The whole tiles that it touches, if the first one lies at the origin.</summary>
    public Bounds InTiles(Vector2 tile)
    {
        var (first, end) = (Min / tile, Max / tile);
        return new Bounds(
            new Vector2(MathF.Floor(first.X), MathF.Floor(first.Y)) * tile,
            new Vector2(MathF.Ceiling(end.X), MathF.Ceiling(end.Y)) * tile);
    }

    /// <summary>A point by shares of the size: (0, 0) is the lower left corner, (1, 1) the upper right.</summary>
    public Vector2 At(Vector2 share) => Min + Size * share;
}
