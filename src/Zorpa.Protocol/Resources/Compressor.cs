using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Zorpa;

/// <summary>Makes texts small, as other texts: Base64 of the length in bytes and a gzip stream.</summary>
public static class Compressor
{
    private const int LengthSize = sizeof(int);

    /// <summary>Several times the largest file there is. What claims to be longer is damaged, or means harm.</summary>
    private const int MaxLength = 256 << 20;

    public static string Compress(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        using var packed = new MemoryStream();
        packed.SetLength(LengthSize);
        BinaryPrimitives.WriteInt32LittleEndian(packed.GetBuffer(), bytes.Length);
        packed.Position = LengthSize;
        using (var gzip = new GZipStream(packed, CompressionLevel.Optimal, leaveOpen: true)) gzip.Write(bytes);
        return Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length);
    }

    public static string Decompress(string compressedText)
    {
        var packed = Convert.FromBase64String(compressedText);
        var length = BinaryPrimitives.ReadInt32LittleEndian(packed);
        if (length is < 0 or > MaxLength) throw new InvalidDataException($"A text can't be {length} bytes long.");
        using var gzip = new GZipStream(new MemoryStream(packed, LengthSize, packed.Length - LengthSize), CompressionMode.Decompress);
        var bytes = new byte[length];
        gzip.ReadExactly(bytes);
        // Only at its end does the stream compare its checksum.
        if (gzip.ReadByte() >= 0) throw new InvalidDataException($"The text is longer than the {length} bytes it should have.");
        return Encoding.UTF8.GetString(bytes);
    }
}
