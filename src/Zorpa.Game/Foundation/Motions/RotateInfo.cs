using System.Numerics;

namespace Zorpa;

/// <summary>How a thing turns, in degrees about each axis. How it stands before plays no part.</summary>
public readonly record struct RotateInfo(
    SceneObject? rotateObject,
    Vector3 destAngle,
    Vector3 originAngle,
    float rotateTime,
    float delayTime = 0,
    bool isLocal = false,
    Action? callback = null);
