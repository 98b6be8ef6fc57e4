using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>One large picture that many sprites are cut from. It is decoded when first drawn.</summary>
public sealed class Atlas
{
    private readonly Func<SKImage> _decode;
    private readonly Lock _lock = new();
    private Task<SKImage>? _ahead;
    private bool _isTaken;

    /// <param name="readPng">Reads the picture file.</param>
    /// <param name="scale">Atlas pixels per reference pixel.</param>
    public Atlas(Func<byte[]> readPng, float scale) : this(() => Decode(readPng()), scale) { }

    internal Atlas(Func<SKImage> decode, float scale) => (_decode, Scale) = (decode, scale);

    public float Scale { get; }

    /// <summary>Decodes it on another thread, unless somebody draws from it already.</summary>
    internal Task Prepare()
    {
        lock (_lock) return _isTaken ? Task.CompletedTask : _ahead ??= Task.Run(_decode);
    }

    /// <summary>A bitmap that belongs to the caller.</summary>
    internal SKImage Take()
    {
        Task<SKImage>? ahead;
        lock (_lock) (ahead, _ahead, _isTaken) = (_ahead, null, true);
        return ahead is null ? _decode() : ahead.GetAwaiter().GetResult();
    }

    /// <summary>Another bitmap, whoever draws from the first one.</summary>
    internal SKImage Copy() => _decode();

    /// <summary>Nobody draws from it any more, nor is going to soon.</summary>
    internal void GiveBack()
    {
        Task<SKImage>? ahead;
        lock (_lock) (ahead, _ahead, _isTaken) = (_ahead, null, false);
        if (ahead is not null) _ = Free(ahead);
    }

    private static async Task Free(Task<SKImage> unseen)
    {
        using (await unseen.ConfigureAwait(false)) { }
    }

    private static SKImage Decode(byte[] png)
    {
        using var encoded = SKImage.FromEncodedData(png)
            ?? throw new InvalidDataException("The picture of an atlas is no PNG; build the content again.");
        return encoded.ToRasterImage(ensurePixelData: true);
    }
}

/// <summary>A rectangle of atlas pixels, from the upper left corner.</summary>
public readonly record struct PixelRect(int X, int Y, int Width, int Height);
