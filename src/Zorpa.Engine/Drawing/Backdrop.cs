using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// One tile of a picture in memory, painted again and again while little moves. What lies behind all that moves is kept, so
/// that it is only copied: mostly that is sky, hills and board behind one breathing figure.
/// </summary>
internal sealed class Backdrop(Bounds tile)
{
    private readonly uint[] _kept = new uint[(int)(tile.Width * tile.Height)];

    /// <summary>The editions of the strokes that are in it, from the back.</summary>
    private readonly List<long> _editions = [];

    /// <summary>Indices of those that touch the tile now.</summary>
    private readonly List<int> _strokes = [];

    private bool _hasServed;

    /// <param name="pixels">Where the upper left pixel of the whole picture lies.</param>
    /// <param name="stride">Bytes from one row to the next.</param>
    public void Paint(Sketch sketch, SketchPainter painter, SKImageInfo info, nint pixels, int stride)
    {
        FindStrokes(sketch);
        var corner = pixels + (int)tile.Min.Y * stride + (int)tile.Min.X * info.BytesPerPixel;
        using var surface = PixelCanvas.Open(tile, info, pixels, stride);

        var there = IsRight(sketch) ? _editions.Count : 0;
        if (there > 0) Copy(corner, stride, isKept: false);
        var kept = Math.Max(there, CountToKeep(sketch, there));
        _hasServed = there > 0 && kept == there;
        if (kept > there)
        {
            Paint(there, kept);
            Keep(sketch, kept);
            Copy(corner, stride, isKept: true);
        }
        if (kept == 0 || kept < _strokes.Count) Paint(kept, _strokes.Count);

        void Paint(int from, int end)
        {
            // Recorded like a whole picture, so that Skia does the very same with it.
            using var recorder = new SKPictureRecorder();
            painter.Begin(recorder.BeginRecording(tile.ToPixels()), sketch);
            painter.Paint(CollectionsMarshal.AsSpan(_strokes)[from..end], tile, isFirst: from == 0);
            using var picture = recorder.EndRecording();
            surface.Canvas.DrawPicture(picture);
        }
    }

    private void FindStrokes(Sketch sketch)
    {
        _strokes.Clear();
        var all = sketch.Strokes;
        for (var i = 0; i < all.Length; i++)
            if (all[i].Seen.Overlaps(tile)) _strokes.Add(i);
    }

    private bool IsRight(Sketch sketch)
    {
        if (_editions.Count > _strokes.Count) return false;
        for (var i = 0; i < _editions.Count; i++)
            if (_editions[i] != sketch.EditionOf(_strokes[i])) return false;
        return true;
    }

    private void Keep(Sketch sketch, int count)
    {
        _editions.Clear();
        for (var i = 0; i < count; i++) _editions.Add(sketch.EditionOf(_strokes[i]));
    }

    /// <summary>
    /// All behind the first that has just changed; where that does so only now and then, like a cloud, as many as before. What
    /// is seen through a mask changes with the mask, so it is never kept.
    /// </summary>
    private int CountToKeep(Sketch sketch, int there)
    {
        var most = _strokes.FindIndex(index => sketch.Strokes[index].Stencil != Sketch.NoStencil);
        if (most < 0) most = _strokes.Count;
        var still = _strokes.FindIndex(sketch.IsNew);
        if (still < 0) still = _strokes.Count;
        if (there == 0 && _hasServed) still = Math.Max(still, _editions.Count);
        return Math.Min(still, most);
    }

    /// <param name="isKept">False brings back what was kept.</param>
    private unsafe void Copy(nint corner, int stride, bool isKept)
    {
        var width = (int)tile.Width;
        for (var y = 0; y < (int)tile.Height; y++)
        {
            var row = new Span<uint>((void*)(corner + y * stride), width);
            var kept = _kept.AsSpan(y * width, width);
            if (isKept) row.CopyTo(kept);
            else kept.CopyTo(row);
        }
    }
}
