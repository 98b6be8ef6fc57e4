using System.Numerics;

namespace Zorpa;

/// <summary>Where a thing moves, in the world or beside its parent.</summary>
public readonly record struct MoveInfo(
    SceneObject? movingObject, Vector3 to, float moveTime, bool isLocalPos = false, Action? callback = null);
