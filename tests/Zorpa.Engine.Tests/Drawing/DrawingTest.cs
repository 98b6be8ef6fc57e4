using System.Numerics;

namespace Zorpa.Engine.Tests;

/// <summary>A screen of 100 × 100 pixels that shows one world unit, so that reference pixels are pixels.</summary>
public abstract class DrawingTest : IDisposable
{
    protected static readonly Colour Red = new(1, 0, 0);
    protected static readonly Colour Green = new(0, 1, 0);
    protected static readonly Colour Blue = new(0, 0, 1);

    protected DrawingTest()
    {
        Host = new Host(new HostSettings { ScreenSize = new Vector2(100) });
        Host.Log.Written += (_, text) => Logged.Add(text);
        new SceneObject("Camera").Add<Camera>().Size = 0.5f;
    }

    protected Host Host { get; }
    protected List<string> Logged { get; } = [];

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static Shape Square(Colour colour, float size = 40, SceneObject? parent = null)
    {
        var shape = new SceneObject("Square", parent).Add<Shape>();
        shape.Size = new Vector2(size);
        shape.Fill = colour;
        return shape;
    }

    /// <summary>The same as a part of an interface.</summary>
    protected static Shape SquarePart(Colour colour, float size, SceneObject parent)
    {
        var shape = Square(colour, size, parent);
        shape.Object.Add<Area>().SizeDelta = new Vector2(size);
        return shape;
    }

    protected static Image Show(Sprite sprite, SceneObject? parent = null)
    {
        var image = new SceneObject(sprite.Name, parent).Add<Image>();
        image.Sprite = sprite;
        return image;
    }

    /// <summary>An interface in which one unit is one pixel.</summary>
    protected static Canvas Interface()
    {
        var root = new SceneObject("Interface");
        root.Transform.LocalScale = new Vector3(0.01f);
        return root.Add<Canvas>();
    }

    /// <summary>Gives an image of the interface this size.</summary>
    protected static void Stretch(Image image, float width, float height)
    {
        var area = image.Object.Add<Area>();
        area.SizeDelta = new Vector2(width, height);
        area.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>One letter a pixel: r, g, b, w, or a blank for nothing.</summary>
    protected static Sprite Sprite(params string[] rows)
    {
        var picture = new Picture(rows[0].Length, rows.Length);
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
                picture[x, y] = rows[y][x] switch { 'r' => Red, 'g' => Green, 'b' => Blue, 'w' => Colour.White, _ => Colour.Clear };
        return picture.ToSprite("sprite");
    }

    /// <summary>Names what is seen so many pixels right of and above the middle.</summary>
    protected static string Name(Picture picture, int x = 0, int y = 0)
    {
        var colour = picture[x + 50, 49 - y];
        string[] parts = [colour.R > 0.5f ? "red" : "", colour.G > 0.5f ? "green" : "", colour.B > 0.5f ? "blue" : ""];
        return string.Join('+', parts.Where(part => part != "")) is { Length: > 0 } name ? name : "nothing";
    }

    protected string Seen(int x = 0, int y = 0) => Name(Host.Picture(), x, y);
}
