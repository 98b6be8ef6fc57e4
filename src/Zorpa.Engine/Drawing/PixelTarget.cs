using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Draws hosts into memory, for windows without OpenGL.</summary>
public sealed class PixelTarget : IDisposable
{
    private readonly Easel _easel = new(card: null);

    /// <summary>Draws the world as it is now.</summary>
    /// <param name="pixels">Where the upper left pixel lies. Each takes four bytes: blue, green, red, opacity.</param>
    /// <param name="stride">Bytes from one row to the next.</param>
    public void Draw(Host host, nint pixels, int width, int height, int stride) => PixelCanvas.Paint(
        new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul),
        pixels,
        stride,
        canvas => host.Painter.Draw(canvas, width, height, _easel));

    public void Dispose() => _easel.Dispose();
}
