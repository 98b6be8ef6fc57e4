using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// The form of an object for fingers and for the rules of the game, in the object's own space. It is turned,
/// stretched and mirrored with its object, and answers questions also while it is switched off.
/// </summary>
public abstract class TouchShape : Component, ITouchable, IConvex
{
    /// <summary>False: touches pass through to what lies behind, and the shape only answers questions.</summary>
    [Authored] public bool IsTouchable { get; set; } = true;

    /// <summary>What it is the form of, and lies as near as. Without one the first picture of its object decides.</summary>
    public SortingGroup? Figure { get; set; }

    /// <summary>The middle of the shape in the world.</summary>
    public Vector3 Center => Transform.ToWorld(new Vector3(Frame.Center, 0));

    /// <summary>An upright rectangle of the world that holds the shape; it fits closely while the object is not turned.</summary>
    public Bounds Bounds
    {
        get
        {
            var flat = Transform.Flat;
            var size = Frame.Size;
            return Bounds.Around(Vector2.Transform(Frame.Center, flat), new Vector2(
                MathF.Abs(flat.M11) * size.X + MathF.Abs(flat.M21) * size.Y,
                MathF.Abs(flat.M12) * size.X + MathF.Abs(flat.M22) * size.Y));
        }
    }

    /// <summary>What a picture in its place would get from the objects above, and its number in the tree.</summary>
    internal Surroundings Around { get; set; } = Surroundings.None;
    internal int Tree { get; set; }

    /// <summary>The rectangle in the object's own space that just holds the shape.</summary>
    private protected abstract Bounds Frame { get; }

    /// <summary>What is destroyed or shrunk to nothing covers nothing.</summary>
    private bool HasBody => this.Exists() && Transform.Flat.GetDeterminant() != 0;

    /// <summary>Whether the shape covers a point of the world, however near or far either is.</summary>
    public bool Contains(Vector3 world) =>
        this.Exists() && Transform.TryFlatten(world, out var local) && ContainsLocal(local);

    public bool Overlaps(TouchShape other) =>
        HasBody && other.HasBody && Bounds.Overlaps(other.Bounds) && Meets(other);

    /// <summary>The point of the shape that lies furthest in a direction of the world.</summary>
    public Vector2 Furthest(Vector2 direction)
    {
        var flat = Transform.Flat;
        var local = new Vector2(
            direction.X * flat.M11 + direction.Y * flat.M12,
            direction.X * flat.M21 + direction.Y * flat.M22);
        return Vector2.Transform(FurthestLocal(local), flat);
    }

    protected override void OnEnabled() => Host.Touches.Add(this);
    protected override void OnDisabled() => Host.Touches.Remove(this);

    private protected abstract bool ContainsLocal(Vector2 point);
    private protected abstract Vector2 FurthestLocal(Vector2 direction);

    private protected virtual bool Meets(TouchShape other) => other.MeetsConvex(this);

    /// <summary>Whether it shares a point with a form that has no dents.</summary>
    internal virtual bool MeetsConvex<T>(T convex) where T : IConvex => Convex.Overlap(this, convex);
}
