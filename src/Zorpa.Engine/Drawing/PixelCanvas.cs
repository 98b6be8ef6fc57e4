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

        var columns = (int)MathF.Ceiling(info.Width / Tile.X);
        var count = columns * (int)MathF.Ceiling(info.Height / Tile.Y);
        if (changes.Share * info.Width * info.Height > Little) Parallel.For(0, count, PaintTile);
        else
            for (var index = 0; index < count; index++) PaintTile(index);

        void PaintTile(int index)
        {
            var corner = new Vector2(index % columns, index / columns) * Tile;
            var end = Vector2.Min(corner + Tile, new Vector2(info.Width, info.Height));
            if (!changes.Contain((corner + end) / 2)) return;
            var (x, y) = ((int)corner.X, (int)corner.Y);
            var tile = info.WithSize((int)end.X - x, (int)end.Y - y);
            using var surface = SKSurface.Create(tile, pixels + y * stride + x * info.BytesPerPixel, stride);
            surface.Canvas.Translate(-x, -y);
            surface.Canvas.DrawPicture(picture);
        }
    }
}
