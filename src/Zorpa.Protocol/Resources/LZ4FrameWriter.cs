using System.IO.Hashing;
using K4os.Compression.LZ4;

namespace Zorpa;

/// <summary>Packs a stream as one LZ4 frame: independent blocks, and a checksum of the whole content behind them.</summary>
public static class LZ4FrameWriter
{
    internal const uint Magic = 0x184D2204;

    /// <summary>Marks the size of a block that packing wouldn't make smaller.</summary>
    internal const uint Stored = 0x80000000;

    private const byte Flags = 0x64;

    /// <summary>The block sizes that a header can declare, by their numbers from 4 on.</summary>
    private static readonly int[] BlockSizes = [64 << 10, 256 << 10, 1 << 20, 4 << 20];

    /// <param name="stream">Is read from its beginning.</param>
    public static void Encode(Stream stream, Stream output)
    {
        var size = 0;
        while (size < BlockSizes.Length - 1 && stream.Length >= BlockSizes[size + 1]) size++;
        using var writer = new BinaryWriter(output, System.Text.Encoding.UTF8, leaveOpen: true);
        byte[] header = [Flags, (byte)(size + 4 << 4)];
        writer.Write(Magic);
        writer.Write(header);
        writer.Write((byte)(XxHash32.HashToUInt32(header) >> 8));

        stream.Position = 0;
        var checksum = new XxHash32();
        var block = new byte[Math.Min(BlockSizes[size], stream.Length)];
        var packed = new byte[LZ4Codec.MaximumOutputSize(block.Length)];
        while (stream.ReadAtLeast(block, block.Length, throwOnEndOfStream: false) is > 0 and var length)
        {
            var content = block.AsSpan(0, length);
            checksum.Append(content);
            var packedLength = LZ4Codec.Encode(content, packed);
            var isSmaller = packedLength > 0 && packedLength < length;
            writer.Write(isSmaller ? (uint)packedLength : (uint)length | Stored);
            writer.Write(isSmaller ? packed.AsSpan(0, packedLength) : content);
        }
        writer.Write(0);
        writer.Write(checksum.GetCurrentHashAsUInt32());
    }
}
