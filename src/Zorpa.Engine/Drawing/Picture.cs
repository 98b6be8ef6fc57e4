using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>A bitmap that can be read, made and saved. Its pixels count from the upper left corner.</summary>
public sealed class Picture
{
    private readonly uint[] _pixels;

    public Picture(int width, int height)
    {
        (Width, Height) = (width, height);
        _pixels = new uint[width * height];
    }

    public int Width { get; }
    public int Height { get; }

    private SKImageInfo Info => new(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul);

    public Colour this[int x, int y]
    {
        get
        {
            var pixel = _pixels[Place(x, y)];
            var alpha = pixel >> 24;
            return alpha == 0
                ? new Colour(0, 0, 0, 0)
                : new Colour((pixel >> 16 & 0xFF) / (float)alpha, (pixel >> 8 & 0xFF) / (float)alpha, (pixel & 0xFF) / (float)alpha, alpha / 255f);
        }
        set => _pixels[Place(x, y)] = (uint)(value * new Colour(value.A, value.A, value.A)).ToBytes();
    }

    public static Picture FromPng(string path)
    {
        using var file = File.OpenRead(path);
        return FromPng(file);
    }

    public static Picture FromPng(Stream png)
    {
        using var image = SKImage.FromEncodedData(png) ?? throw new InvalidDataException("This is no picture that can be read.");
        var picture = new Picture(image.Width, image.Height);
        picture.Paint(canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default));
        return picture;
    }

    /// <summary>
    /// From the bytes of a PNG or JPEG that came from anywhere, on any thread. Null when they are no such picture, or not all
    /// of it, or when one of its sides has more pixels than that: a small file can hold a picture that fills the memory.
    /// </summary>
    public static unsafe Picture? Read(byte[] file, int longestSide)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec?.EncodedFormat is not (SKEncodedImageFormat.Png or SKEncodedImageFormat.Jpeg)) return null;
        if (Math.Max(codec.Info.Width, codec.Info.Height) > longestSide) return null;
        var picture = new Picture(codec.Info.Width, codec.Info.Height);
        fixed (uint* pixels = picture._pixels)
            return codec.GetPixels(picture.Info, (nint)pixels) == SKCodecResult.Success ? picture : null;
    }

    /// <summary>Writes a PNG file.</summary>
    public void Save(string path)
    {
        using var image = ToImage();
        using var png = image.Encode(SKEncodedImageFormat.Png, quality: 100);
        new Folder(Path.GetDirectoryName(Path.GetFullPath(path))!).Write(Path.GetFileName(path), png.AsSpan());
    }

    public Picture Crop(PixelRect part)
    {
        var cropped = new Picture(part.Width, part.Height);
        using var image = ToImage();
        cropped.Paint(canvas => canvas.DrawImage(image, -part.X, -part.Y, SKSamplingOptions.Default));
        return cropped;
    }

    public Picture Scale(int width, int height)
    {
        var scaled = new Picture(width, height);
        using var image = ToImage();
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        scaled.Paint(canvas => canvas.DrawImage(image, new SKRect(0, 0, width, height), smooth, null));
        return scaled;
    }

    /// <summary>A sprite that shows the picture as it is now, at its own size.</summary>
    public Sprite ToSprite(string name)
    {
        var copy = Crop(new PixelRect(0, 0, Width, Height));
        return new Sprite
        {
            Name = name,
            Size = new Vector2(Width, Height),
            Visible = new Bounds(Vector2.Zero, new Vector2(Width, Height)),
            Region = new PixelRect(0, 0, Width, Height),
            Atlas = new Atlas(copy.ToImage, scale: 1),
        };
    }

    internal unsafe void Paint(Action<SKCanvas> paint)
    {
        fixed (uint* pixels = _pixels) PixelCanvas.Paint(Info, (nint)pixels, Info.RowBytes, paint);
    }

    private unsafe SKImage ToImage()
    {
        fixed (uint* pixels = _pixels) return SKImage.FromPixelCopy(Info, (nint)pixels, Info.RowBytes);
    }

    private int Place(int x, int y) => (uint)x < Width && (uint)y < Height
        ? y * Width + x
        : throw new ArgumentOutOfRangeException(nameof(x), $"({x}, {y}) lies outside of {Width} × {Height} pixels.");
}
