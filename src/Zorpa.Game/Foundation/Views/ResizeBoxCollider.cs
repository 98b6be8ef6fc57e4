using System.Numerics;

namespace Zorpa;

/// <summary>Spreads the touch box of an interface element over its whole rectangle and a little beyond.</summary>
public sealed class ResizeBoxCollider : Component
{
    private const float Beyond = 10;

    protected override void OnStarted()
    {
        if (Object.Get<TouchBox>() is not { } box || Object.Area is not { } area) return;
        box.Offset = area.Rect.Center;
        box.Size = area.Size + new Vector2(Beyond);
    }
}
