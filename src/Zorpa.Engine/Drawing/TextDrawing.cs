using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Keeps what a text looks like from picture to picture. While it stands still its glyphs come straight from the store
/// of glyphs, which is fastest and sharpest. Each other size or angle would need all of them anew, so a text that is
/// scaled or turned is drawn once and moved as a bitmap, and so is one whose parts would shine through each other.
/// </summary>
internal sealed class TextDrawing
{
    /// <summary>In pixels. Larger bitmaps don't fit every graphics card.</summary>
    private const float LargestBitmap = 2048;

    /// <summary>How far a moving bitmap may be stretched before it is drawn finer.</summary>
    private const float MostStretched = 1.25f;

    private TextRows? _rows;
    private TextBitmap? _bitmap;
    private Vector4? _seenAs;
    private long _seenIn = -1;
    private bool _isStill;

    public void Draw(Text text, Brush brush)
    {
        var layout = text.Layout;
        _rows ??= new TextRows(text, layout);
        var usual = UsualScale(text.Host.Display.Size);
        Look(text.Host.Clock.Step, brush.ToPixels, atFirst: brush.Scale > usual * 0.99f);
        var isLarge = Math.Max(layout.Extent.Width, layout.Extent.Height) * brush.Scale > LargestBitmap;
        if (isLarge || _isStill && _rows.AreClean(brush.Tint.A))
        {
            ClearBitmap();
            brush.Draw(_rows);
            return;
        }

        var fineness = _isStill ? brush.Scale : FinenessInMotion(brush.Scale, usual);
        var tint = brush.Tint.WithAlpha(1);
        if (_bitmap?.Fineness != fineness || _bitmap.Tint != tint)
        {
            ClearBitmap();
            _bitmap = new TextBitmap(_rows, layout.Extent, fineness, tint);
        }
        brush.Draw(_bitmap);
    }

    /// <summary>What it looks like has changed, or nobody sees it any more.</summary>
    public void Clear()
    {
        _rows?.Dispose();
        _rows = null;
        ClearBitmap();
    }

    /// <summary>Pixels of one reference pixel where nothing is scaled: what most texts come to rest in.</summary>
    private static float UsualScale(Vector2 screen) => Math.Min(screen.X / Canvas.Reference.X, screen.Y / Canvas.Reference.Y);

    /// <summary>
    /// Finds out whether it stands still. Where it lies plays no part, only its size and angle. All pictures of one step see
    /// the same.
    /// </summary>
    /// <param name="atFirst">The answer for the first picture: what begins small is on its way to its usual size.</param>
    private void Look(long step, in Matrix3x2 toPixels, bool atFirst)
    {
        if (_seenIn == step) return;
        var seen = new Vector4(toPixels.M11, toPixels.M12, toPixels.M21, toPixels.M22);
        _isStill = _seenAs is { } before ? before == seen : atFirst;
        (_seenIn, _seenAs) = (step, seen);
    }

    private float FinenessInMotion(float scale, float usual) =>
        _bitmap is not null && scale <= _bitmap.Fineness * MostStretched ? _bitmap.Fineness : Math.Max(scale, usual);

    private void ClearBitmap()
    {
        _bitmap?.Dispose();
        _bitmap = null;
    }
}
