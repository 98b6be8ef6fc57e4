using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Draws hosts into memory, for windows without a graphics card.</summary>
public sealed class PixelTarget : IDisposable
{
    private readonly Easel _easel = new(card: null);
    private (nint, int) _memory;

    /// <summary>Draws the world as it is now over the last picture, which has to be there still.</summary>
    /// <param name="pixels">Where the upper left pixel lies. Each takes four bytes: blue, green, red, opacity.</param>
    /// <param name="stride">Bytes from one row to the next.</param>
    /// <returns>Which parts of the picture are new, in pixels from the upper left corner.</returns>
    public ReadOnlySpan<Bounds> Draw(Host host, nint pixels, int width, int height, int stride)
    {
        if (_memory != (pixels, stride)) _easel.Forget();
        _memory = (pixels, stride);
        host.Painter.Sketch(width, height, _easel);
        if (!_easel.Changes.Parts.IsEmpty)
        {
            var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
            _easel.Paint(info, pixels, stride);
        }
        return _easel.Changes.Parts;
    }

    /// <summary>The last picture is lost, so the next one is drawn as a whole.</summary>
    public void Forget() => _easel.Forget();

    public void Dispose() => _easel.Dispose();
}
