using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Where, how turned and how large something stands.</summary>
public readonly record struct Placement(Vector3 Position, Quaternion Rotation, Vector3 Scale);
