using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// One of many that fly. Where it is now follows from how it began, so between two pictures it costs nothing.
/// Places are reference pixels, y up; angles are radians.
/// </summary>
internal struct Particle
{
    public double Born;
    public float Life;
    public Vector2 Place;
    public Vector2 Velocity;
    public float Scale;
    public float Angle;

    /// <summary>How far it turns over its life.</summary>
    public float Spin;

    /// <summary>Radius of the circles around its way, and where on the first one it begins.</summary>
    public float Swirl;
    public float Phase;

    /// <summary>How large its emitter stood when it left: gravity and swirl belong to that size.</summary>
    public float Unit;

    public int Sprite;
    public Colour Colour;

    /// <summary>One pixel in the direction of an angle.</summary>
    public static Vector2 Toward(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(cos, sin);
    }

    /// <summary>The same seen from outside of the space that it flew in.</summary>
    /// <param name="followsFlight">Its angle counts from where it flies, which turns anyway.</param>
    public readonly Particle In(in Matrix3x2 space, bool followsFlight)
    {
        var unit = Vector2.TransformNormal(Vector2.UnitX, space);
        var size = unit.Length();
        return this with
        {
            Place = Vector2.Transform(Place, space),
            Velocity = Vector2.TransformNormal(Velocity, space),
            Angle = followsFlight ? Angle : Angle + MathF.Atan2(unit.Y, unit.X),
            Scale = Scale * size,
            Unit = Unit * size,
        };
    }
}
