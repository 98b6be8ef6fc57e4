/*
 * Builds a crowded scene and prints the processor time of a step alone, then of a step with its
 * picture, drawn through OpenGL and in memory. The bubble sprites are drawn first, by a host of
 * their own that is gone before the measured one begins. Each way of drawing is measured twice:
 * while the bubbles move, and after their drifters are switched off. Goals are only printed beside
 * the results; missing one stops nothing.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Zorpa.Bench;

/// <summary>
/// The busiest moment of a stage: 150 bubbles that all move, below an interface of 200 sprites and 40 texts.
/// </summary>
public sealed class FullBoard
{
    private const int Width = 640;
    private const int Height = 1136;
    /// <summary>
    /// Edge of a sprite in pixels, and with it the width of a column in the picture that they are
    /// cut from.
    /// </summary>
    private const int Bubble = 64;

    private static readonly string[] Colours =
        ["#FF7FAE", "#3FA2F7", "#F0503C", "#5CC24A", "#A9714B", "#E9F4FF", "#9B6BE8", "#FFC93A"];

    private static readonly string[] Words = ["2,450", "Play on", "12:48", "Friends", "14/20", "New!", "Stage 24", "OK", "+5"];

    public void Report()
    {
        var sprites = DrawSprites();
        using var host = new Host(new HostSettings { ScreenSize = new Vector2(Width, Height) });
        host.Log.Written += (_, text) => Console.Error.WriteLine(text);
        Build(sprites);

        // Measured before the window and the targets exist, so this figure holds no drawing.
        Print("step", () => host.Step(), 0.05);
        // The window comes before the OpenGL target, which looks up its functions through the
        // window's context. As the locals are disposed in reverse order, the target also goes
        // before the context does.
        using var window = new HiddenWindow(Width, Height);
        using var card = new GlTarget(HiddenWindow.FindProcedure);
        using var memory = new PixelTarget();
        // Pinned, so the address handed to the memory target stays valid while the garbage
        // collector runs.
        var pixels = GC.AllocateArray<uint>(Width * Height, pinned: true);
        Measure("in motion", 16);
        // Only the drifters stop. The counter on the first text runs on, so even at rest one text
        // changes in every step.
        foreach (var drifter in host.Scenes.FindAll<Drifter>()) drifter.IsEnabled = false;
        Measure("at rest", 1);

        void Measure(string how, double goal)
        {
            Print($"OpenGL, {how}", DrawThroughOpenGl, goal);
            Print($"memory, {how}", DrawInMemory, goal);
        }

        void DrawThroughOpenGl()
        {
            host.Step();
            // Without a new picture there is nothing to copy or to wait for, and only the step is
            // paid for.
            if (!card.Draw(host, Width, Height)) return;
            card.Copy();
            // OpenGL may return before the work is done. Waiting here keeps a picture's work from
            // slipping into the next round.
            window.Finish();
        }

        void DrawInMemory()
        {
            host.Step();
            memory.Draw(host, Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), Width, Height, Width * sizeof(uint));
        }
    }

    /// <summary>
    /// What it takes of all cores together, when everything is compiled and loaded. Unlike a clock that doesn't run on while other
    /// programs have the processor.
    /// </summary>
    private static void Print(string what, Action action, double goal)
    {
        const int Count = 300;
        // The first 300 rounds aren't counted: they take the compiling and loading. The next 300
        // are averaged, so 600 ms of processor time in them prints as 2.000 ms.
        for (var i = 0; i < Count; i++) action();
        var start = Environment.CpuUsage.TotalTime;
        for (var i = 0; i < Count; i++) action();
        var time = (Environment.CpuUsage.TotalTime - start).TotalMilliseconds / Count;
        Console.WriteLine($"{what,-24}{time,8:0.000} ms   (goal: under {goal} ms)");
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
            // Eleven columns from -2.8 to 2.8. The row i / 11 is a whole number from 0 to 13, so
            // the heights go from 5 down to -1.5.
            bubble.Transform.LocalPosition = new Vector3(i % 11 * 0.56f - 2.8f, 5 - i / 11 * 0.5f, 0);
            var image = bubble.Add<Image>();
            image.Sprite = sprites[i % sprites.Length];
            image.DrawingLayer = "Bubble";
            bubble.Add<Drifter>();
        }

        var canvas = new SceneObject("Interface");
        // Makes one interface pixel 0.01 units, so the width of 640 spans 6.4.
        canvas.Transform.LocalScale = new Vector3(0.01f);
        canvas.Add<Canvas>();
        for (var i = 0; i < 200; i++)
            Place<Image>(canvas, i, 20, new Vector2(i % 3 == 0 ? 80 : 36, 36)).Sprite = sprites[i % sprites.Length];
        for (var i = 0; i < 40; i++) Write(Place<Text>(canvas, i, 8, new Vector2(80, 30)), i);
    }

    /// <summary>Counters, labels and white captions with an outline, as screens have them. One counts on in every step.</summary>
    private static void Write(Text text, int index)
    {
        (text.Value, text.Size, text.Overflow) = (Words[index % Words.Length], 20, TextOverflow.Shrink);
        if (index == 0) text.Object.Add<Counter>();
        // Even texts are plain and dark, the odd ones get outline and shadow, which gives twenty
        // of each kind.
        if (index % 2 == 0)
        {
            text.Colour = Colour.Parse("#3B2E4A");
            return;
        }
        text.OutlineColour = text.ShadowColour = Colour.Parse("#2F7A17");
        (text.OutlineWidth, text.ShadowOffset) = (3, new Vector2(0, -2));
    }

    private static T Place<T>(SceneObject canvas, int index, int columns, Vector2 size) where T : Drawable, new()
    {
        var thing = new SceneObject("Part", canvas);
        var area = thing.Add<Area>();
        area.SizeDelta = size;
        // Centres each thing in its column: with 20 columns of 32 pixels the first lies at -304
        // and the last at 304. The whole-number division index / columns gives the row, 34 pixels
        // below the one before; index 20 starts the second row at -134.
        area.AnchoredPosition = new Vector2((index % columns + 0.5f) * Width / columns - Width / 2f, index / columns * -34 - 100);
        return thing.Add<T>();
    }

    /// <summary>Draws bubbles of eight colours and cuts them from one picture.</summary>
    private static Sprite[] DrawSprites()
    {
        using var host = new Host(new HostSettings { ScreenSize = new Vector2(Colours.Length * Bubble, Bubble) });
        host.Painter.Background = Colour.Clear;
        // Half of the picture's height in units, at 100 pixels a unit: 64 pixels are 0.64 units,
        // and half of that is 0.32.
        new SceneObject("Camera").Add<Camera>().Size = Bubble / 200f;
        for (var i = 0; i < Colours.Length; i++)
        {
            var thing = new SceneObject("Bubble");
            // Centres the row around zero: eight bubbles lie 0.64 apart from -2.24 to 2.24, each
            // in the middle of the 64 pixels that are cut out for it below.
            thing.Transform.LocalPosition = new Vector3((i - (Colours.Length - 1) / 2f) * Bubble / 100, 0, 0);
            var shape = thing.Add<Shape>();
            shape.Form = ShapeForm.Ellipse;
            // The 8 pixels less leave a margin of 4 on each side, room for the stroke, so that
            // neighbours don't run into each other's region.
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
