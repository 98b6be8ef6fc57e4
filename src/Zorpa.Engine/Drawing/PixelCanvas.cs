using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// Draws into memory, in tiles on all cores: a whole screen takes one core longer than a frame lasts. Each tile is always
/// painted as a whole. Skia cuts forms to the bounds of what is painted and rounds where it cuts, so with other bounds
/// each time edges would tremble beside whatever moves.
/// </summary>
internal static class PixelCanvas
{
    /// <summary>In pixels. Smaller ones would hold less that has not changed, but each costs something.</summary>
    public static readonly Vector2 Tile = new(128, 64);

    /// <summary>So many pixels are painted by one core well within a frame. Waking others for them costs more than it saves.</summary>
    private const float Little = 300_000;

    /// <summary>Otherwise Skia paints as processors of twenty years ago could, which takes them half as long again.</summary>
    static PixelCanvas() => SKGraphics.Init();

    public static void Paint(SKImageInfo info, nint pixels, int stride, Action<SKCanvas> paint)
    {
        var changes = new Changes(Tile);
        changes.Begin(new Bounds(Vector2.Zero, new Vector2(info.Width, info.Height)));
        changes.AddAll();
        Paint(info, pixels, stride, paint, changes);
    }

    /// <param name="changes">All else stays as it is.</param>
    public static void Paint(SKImageInfo info, nint pixels, int stride, Action<SKCanvas> paint, Changes changes)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(new SKRect(0, 0, info.Width, info.Height), useRTree: true));
        using var picture = recorder.EndRecording();

        if (IsLittle(changes))
            foreach (var tile in changes.Tiles) PaintTile(tile);
        else Parallel.ForEach(changes.Tiles.ToList(), PaintTile);

        void PaintTile(Bounds tile)
        {
            using var surface = Open(tile, info, pixels, stride);
            surface.Canvas.DrawPicture(picture);
        }
    }

    public static bool IsLittle(Changes changes) => changes.Pixels < Little;

    /// <summary>A surface for one tile, where places count from the corner of the whole picture all the same.</summary>
    public static SKSurface Open(Bounds tile, SKImageInfo info, nint pixels, int stride)
    {
        var (x, y) = ((int)tile.Min.X, (int)tile.Min.Y);
        var corner = pixels + y * stride + x * info.BytesPerPixel;
        var surface = SKSurface.Create(info.WithSize((int)tile.Width, (int)tile.Height), corner, stride);
        surface.Canvas.Translate(-x, -y);
        return surface;
    }
}
