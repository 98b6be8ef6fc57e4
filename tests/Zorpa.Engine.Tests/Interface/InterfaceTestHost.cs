using System.Numerics;

namespace Zorpa.Engine.Tests;

/// <summary>A host with a camera and a canvas, and short ways to put things on it.</summary>
public abstract class InterfaceTestHost : TestHost
{
    protected InterfaceTestHost()
    {
        Camera = NewCamera("camera", new Vector3(0, 0, -10));
        Canvas = new SceneObject("canvas").Add<Canvas>();
    }

    protected Camera Camera { get; }
    protected Canvas Canvas { get; }

    protected static Camera NewCamera(string name, Vector3 position)
    {
        var camera = new SceneObject(name).Add<Camera>();
        camera.Transform.Position = position;
        return camera;
    }

    /// <summary>An element in the middle of its parent, or of the canvas.</summary>
    protected Area NewArea(string name, Vector2 size, SceneObject? parent = null)
    {
        var area = new SceneObject(name, parent ?? Canvas.Object).Add<Area>();
        area.SizeDelta = size;
        return area;
    }

    protected static Sprite NewSprite(string name, Border border = default) => new()
    {
        Name = name,
        Border = border,
        Size = new Vector2(100),
        Atlas = new Atlas(() => Array.Empty<byte>(), 1),
        Region = new PixelRect(0, 0, 100, 100),
        Visible = new Bounds(Vector2.Zero, new Vector2(100)),
    };

    /// <summary>Left, top, width and height inside the parent, as a person would measure them.</summary>
    protected static string PlaceOf(Area area)
    {
        var parent = area.Object.Parent!.Area!.Rect;
        var corner = new Vector2(area.Transform.LocalPosition.X, area.Transform.LocalPosition.Y) + area.Rect.At(new Vector2(0, 1));
        return $"{corner.X - parent.Min.X:0.#},{parent.Max.Y - corner.Y:0.#} {area.Size.X:0.#}x{area.Size.Y:0.#}";
    }
}
