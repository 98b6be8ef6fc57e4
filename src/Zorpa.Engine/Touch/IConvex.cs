using System.Numerics;

namespace Zorpa.Engine;

/// <summary>A form without dents, which its furthest points describe completely.</summary>
internal interface IConvex
{
    Vector2 Furthest(Vector2 direction);
}
