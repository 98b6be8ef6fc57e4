using System.Numerics;

namespace Zorpa;

/// <summary>Stays upright, whatever it hangs on does.</summary>
public sealed class Billboard2D : Component
{
    protected override void OnUpdate() => Transform.Rotation = Quaternion.Identity;
}
