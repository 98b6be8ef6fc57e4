using System.Numerics;

namespace Zorpa.Engine;

/// <summary>What a clip adds to the placement of an object.</summary>
/// <param name="Shift">In the space of the parent.</param>
/// <param name="Turn">Degrees, counter-clockwise.</param>
/// <param name="Scale">Multiplies; z stays 1, the world is flat.</param>
internal readonly record struct Pose(Vector3 Shift, float Turn, Vector3 Scale)
{
    public static readonly Pose Rest = new(Vector3.Zero, 0, Vector3.One);

    public Quaternion Rotation =>
        Turn == 0 ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(Turn));
}
