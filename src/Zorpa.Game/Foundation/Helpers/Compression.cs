/*
 * Packs bytes as gzip and unpacks them again, wholly in memory.
 */
using System.IO.Compression;

namespace Zorpa;

public static class Compression
{
    public static byte[] GZipCompress(byte[] content)
    {
        using var packed = new MemoryStream();
        // The inner using must end before ToArray, because closing the gzip stream writes its last
        // bytes. ToArray still works on the closed memory stream.
        using (var gzip = new GZipStream(packed, CompressionLevel.Optimal)) gzip.Write(content);
        return packed.ToArray();
    }

    public static byte[] GZipDecompress(byte[] packed)
    {
        using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var content = new MemoryStream();
        gzip.CopyTo(content);
        return content.ToArray();
    }
}
