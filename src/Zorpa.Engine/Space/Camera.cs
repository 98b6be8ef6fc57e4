using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Looks straight along z. Screen points are pixels, viewport points shares of the screen;
/// both start at the lower left corner.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Half of the height that is seen, in world units.</summary>
    [Authored] public float Size { get; set; } = 5.68f;

    /// <summary>The one of the running host.</summary>
    public static Camera? Main => Host.Current.MainCamera;

    public Vector2 VisibleSize => new(Size * 2 * Host.Display.Size.X / Host.Display.Size.Y, Size * 2);

    private float PixelsPerUnit => Host.Display.Size.Y / (Size * 2);

    public Vector2 WorldToScreen(Vector3 world)
    {
        var seen = Vector3.Transform(world - Transform.Position, Quaternion.Inverse(Transform.Rotation));
        return seen.AsVector2() * PixelsPerUnit + Host.Display.Size / 2;
    }

    /// <summary>The world point under a screen point, in the plane z = 0.</summary>
    public Vector3 ScreenToWorld(Vector2 screen)
    {
        var seen = (screen - Host.Display.Size / 2) / PixelsPerUnit;
        var world = Transform.Position + Vector3.Transform(new Vector3(seen, 0), Transform.Rotation);
        return world with { Z = 0 };
    }

    public Vector2 WorldToViewport(Vector3 world) => WorldToScreen(world) / Host.Display.Size;
    public Vector3 ViewportToWorld(Vector2 viewport) => ScreenToWorld(viewport * Host.Display.Size);

    protected override void OnEnabled()
    {
        Host.Cameras.Add(this);
        Host.Layouts.FitCanvases();
    }

    protected override void OnDisabled()
    {
        Host.Cameras.Remove(this);
        Host.Layouts.FitCanvases();
    }
}
