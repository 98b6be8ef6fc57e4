using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Something that a finger can meet: a shape, or what is seen in the rectangle of an interface element.</summary>
internal interface ITouchable
{
    SceneObject Object { get; }
    bool IsTouchable { get; }

    bool Contains(Vector3 world) =>
        Object.Area is { } area && area.Transform.TryFlatten(world, out var point) && area.Rect.Contains(point);
}
