namespace Zorpa;

/// <summary>After whom a thing moves, who may move too.</summary>
public readonly record struct MoveInfoForTransfrom(
    SceneObject? movingObject, Transform to, float moveTime, bool isLocalPos = false, Action? callback = null);
