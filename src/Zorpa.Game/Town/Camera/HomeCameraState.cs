using System.Numerics;

namespace Zorpa;

/// <summary>A view of the town to come back to.</summary>
internal readonly record struct HomeCameraState(Vector3 Position, float Size, bool AllActorEnabled);
