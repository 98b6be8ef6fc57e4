using System.Numerics;

namespace Zorpa;

/// <summary>How large a thing gets. It starts at the size it has; the origin is a note for the caller.</summary>
public readonly record struct ScaleInfo(
    SceneObject? scaleObject, Vector3 destScale, Vector3 originScale, float scaleTime, Action? callback = null);
