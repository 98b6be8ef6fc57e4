namespace Zorpa.Engine;

/// <summary>One large picture that many sprites are cut from. It is decoded when first drawn.</summary>
/// <param name="openPng">Opens the picture file.</param>
/// <param name="scale">Atlas pixels per reference pixel.</param>
public sealed class Atlas(Func<Stream> openPng, float scale)
{
    public float Scale => scale;

    internal Stream Open() => openPng();
}

/// <summary>A rectangle of atlas pixels, from the upper left corner.</summary>
public readonly record struct PixelRect(int X, int Y, int Width, int Height);
