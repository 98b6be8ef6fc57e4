using System.Numerics;

namespace Zorpa.Engine;

/// <summary>In the interface an image is also what a finger meets there.</summary>
public sealed partial class Image : ITouchable
{
    /// <summary>False: touches pass through to what lies behind.</summary>
    [Authored] public bool IsTouchable { get; set; } = true;

    bool ITouchable.Contains(Vector3 world) =>
        Object.Area is { } area && Transform.TryFlatten(world, out var local) && area.Rect.Contains(local);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Host.Touches.Add(this);
    }

    protected override void OnDisabled()
    {
        Host.Touches.Remove(this);
        base.OnDisabled();
    }
}
