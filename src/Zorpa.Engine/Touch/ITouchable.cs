using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Something that a finger can meet.</summary>
internal interface ITouchable
{
    SceneObject Object { get; }
    bool IsTouchable { get; }
    bool Contains(Vector3 world);
}
