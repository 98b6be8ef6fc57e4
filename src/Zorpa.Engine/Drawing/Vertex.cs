using System.Numerics;

namespace Zorpa.Engine;

/// <summary>A corner of something cut from an atlas.</summary>
/// <param name="Place">In reference pixels around the object's place, y down.</param>
/// <param name="Texel">The atlas pixel that is seen there.</param>
internal readonly record struct Vertex(Vector2 Place, Vector2 Texel)
{
    public static Vertex Lerp(Vertex a, Vertex b, float share) =>
        new(Vector2.Lerp(a.Place, b.Place, share), Vector2.Lerp(a.Texel, b.Texel, share));
}
