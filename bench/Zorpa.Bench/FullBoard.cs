using System.Diagnostics;
using System.Numerics;

namespace Zorpa.Bench;

/// <summary>
/// The busiest moment of a stage: 150 bubbles that all move, below an interface of 200 sprites and 40 texts.
/// </summary>
public sealed class FullBoard
{
    private const int Width = 640;
    private const int Height = 1136;
    private const int Bubble = 64;

    private static readonly string[] Colours =
        ["#FF7FAE", "#3FA2F7", "#F0503C", "#5CC24A", "#A9714B", "#E9F4FF", "#9B6BE8", "#FFC93A"];

    public void Report()
    {
        var sprites = DrawSprites();
        using var host = new Host(new HostSettings { ScreenSize = new Vector2(Width, Height) });
        host.Log.Written += (_, text) => Console.Error.WriteLine(text);
        Build(sprites);

        using var window = new HiddenWindow(Width, Height);
        using var target = new GlTarget(HiddenWindow.FindProcedure);
        var stepTimes = new List<double>();
        var pictureTimes = new List<double>();
        for (var i = 0; i < 600; i++)
        {
            stepTimes.Add(Time(() => host.Step()));
            pictureTimes.Add(Time(() =>
            {
                target.Draw(host, Width, Height);
                window.Finish();
            }));
        }
        var undrawnTimes = Enumerable.Range(0, 6000).Select(_ => Time(() => host.Step())).ToList();

        Print("step between pictures", stepTimes, 1);
        Print("undrawn step", undrawnTimes, 0.05);
        Print("picture through OpenGL", pictureTimes, 6);
    }

    private static double Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The median of the second half, when everything is compiled and loaded.</summary>
    private static void Print(string what, List<double> times, double goal)
    {
        var settled = times.Skip(times.Count / 2).Order().ToArray();
        Console.WriteLine($"{what,-24}{settled[settled.Length / 2],8:0.000} ms   (goal: under {goal} ms)");
    }

    private static void Build(Sprite[] sprites)
    {
        new SceneObject("Camera").Add<Camera>();
        var back = new SceneObject("Background").Add<Shape>();
        back.Size = new Vector2(Width, Height);
        back.Fill = Gradient.Parse("#8FDDFF #E6F9FF");
        back.DrawingLayer = "BG";
        for (var i = 0; i < 150; i++)
        {
            var bubble = new SceneObject("Bubble");
            bubble.Transform.LocalPosition = new Vector3(i % 11 * 0.56f - 2.8f, 5 - i / 11 * 0.5f, 0);
            var image = bubble.Add<Image>();
            image.Sprite = sprites[i % sprites.Length];
            image.DrawingLayer = "Bubble";
            bubble.Add<Drifter>();
        }

        var canvas = new SceneObject("Interface");
        canvas.Transform.LocalScale = new Vector3(0.01f);
        canvas.Add<Canvas>();
        for (var i = 0; i < 200; i++)
            Place<Image>(canvas, i, 20, new Vector2(i % 3 == 0 ? 80 : 36, 36)).Sprite = sprites[i % sprites.Length];
        for (var i = 0; i < 40; i++)
        {
            var text = Place<Text>(canvas, i, 8, new Vector2(80, 30));
            (text.Value, text.Size, text.Tint) = ($"{i * 37}/99", 18, Colour.Parse("#3B2E4A"));
        }
    }

    private static T Place<T>(SceneObject canvas, int index, int columns, Vector2 size) where T : Drawable, new()
    {
        var thing = new SceneObject("Part", canvas);
        var area = thing.Add<Area>();
        area.SizeDelta = size;
        area.AnchoredPosition = new Vector2((index % columns + 0.5f) * Width / columns - Width / 2f, index / columns * -34 - 100);
        return thing.Add<T>();
    }

    /// <summary>Draws bubbles of eight colours and cuts them from one picture.</summary>
    private static Sprite[] DrawSprites()
    {
        using var host = new Host(new HostSettings { ScreenSize = new Vector2(Colours.Length * Bubble, Bubble) });
        host.Painter.Background = Colour.Clear;
        new SceneObject("Camera").Add<Camera>().Size = Bubble / 200f;
        for (var i = 0; i < Colours.Length; i++)
        {
            var thing = new SceneObject("Bubble");
            thing.Transform.LocalPosition = new Vector3((i - (Colours.Length - 1) / 2f) * Bubble / 100, 0, 0);
            var shape = thing.Add<Shape>();
            shape.Form = ShapeForm.Ellipse;
            shape.Size = new Vector2(Bubble - 8);
            shape.Fill = new Gradient(Colour.White, Colour.Parse(Colours[i]));
            shape.Stroke = Colour.Parse(Colours[i]);
            shape.StrokeWidth = 3;
        }
        var atlas = host.Picture().ToSprite("bubbles").Atlas;
        return [.. Enumerable.Range(0, Colours.Length).Select(i => new Sprite
        {
            Name = $"bubble_{i}",
            Size = new Vector2(Bubble),
            Atlas = atlas,
            Region = new PixelRect(i * Bubble, 0, Bubble, Bubble),
            Visible = new Bounds(Vector2.Zero, new Vector2(Bubble)),
            Border = new Border(24, 24, 24, 24),
        })];
    }
}
