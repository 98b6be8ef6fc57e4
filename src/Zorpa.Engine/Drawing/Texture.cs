using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>A picture that a target can draw from, in full size or halved.</summary>
/// <param name="image">Belongs to the texture.</param>
/// <param name="scale">Its pixels per atlas pixel.</param>
internal sealed class Texture(SKImage image, float scale) : IDisposable
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.None);

    public SKImage Image => image;

    /// <summary>Works with points in atlas pixels, whatever the size of the copy.</summary>
    public SKShader Shader { get; } =
        image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth, SKMatrix.CreateScale(1 / scale, 1 / scale));

    public void Dispose()
    {
        Shader.Dispose();
        image.Dispose();
    }
}
