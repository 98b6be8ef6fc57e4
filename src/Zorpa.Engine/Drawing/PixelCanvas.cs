using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// Draws into memory, in bands on all cores: a whole screen takes one core longer than a frame lasts.
/// </summary>
internal static class PixelCanvas
{
    /// <summary>Smaller pictures are drawn sooner than the cores are woken.</summary>
    private const int SmallestBand = 32;

    public static void Paint(SKImageInfo info, nint pixels, int stride, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(new SKRect(0, 0, info.Width, info.Height)));
        using var picture = recorder.EndRecording();

        var bands = Math.Clamp(info.Height / SmallestBand, 1, 2 * Environment.ProcessorCount);
        Parallel.For(0, bands, band =>
        {
            var top = info.Height * band / bands;
            var bottom = info.Height * (band + 1) / bands;
            using var surface = SKSurface.Create(info.WithSize(info.Width, bottom - top), pixels + top * stride, stride);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.DrawPicture(picture);
        });
    }
}
