using System.IO.Hashing;
using K4os.Compression.LZ4;

namespace Zorpa;

/// <summary>Unpacks LZ4 frames, also those of other writers, as long as each block stands for itself.</summary>
public static class LZ4FrameReader
{
    private const byte VersionBits = 0xC0, Version = 0x40;
    private const byte HasBlockChecksums = 0x10, HasSize = 0x08, HasChecksum = 0x04, HasDictionary = 0x01;

    /// <summary>Whatever the header says: earlier writers made larger blocks than they declared.</summary>
    private const int LargestBlock = 4 << 20;

    /// <summary>Far more than any list. What goes on and on means harm.</summary>
    private const int LargestContent = 64 << 20;

    /// <summary>Leaves the output at its beginning. Anything wrong with the frame is an error.</summary>
    public static void Decode(Stream stream, Stream output)
    {
        using var reader = new BinaryReader(stream, System.Text.Encoding.UTF8, leaveOpen: true);
        if (reader.ReadUInt32() != LZ4FrameWriter.Magic) throw new InvalidDataException("It's not a lz4 frame");
        var flags = reader.ReadByte();
        if ((flags & (VersionBits | HasDictionary)) != Version) throw new InvalidDataException("Not supported version");
        // The declared size of blocks, perhaps that of the content, and a checksum of these.
        Skip((flags & HasSize) != 0 ? 10 : 2);

        var checksum = new XxHash32();
        var length = 0L;
        var unpacked = GC.AllocateUninitializedArray<byte>(LargestBlock);
        while (reader.ReadUInt32() is not 0 and var size)
        {
            var block = ReadBlock(size);
            length += block.Length;
            if (length > LargestContent) throw new InvalidDataException($"It holds more than {LargestContent} bytes.");
            checksum.Append(block);
            output.Write(block);
            if ((flags & HasBlockChecksums) != 0) Skip(4);
        }
        if ((flags & HasChecksum) != 0 && reader.ReadUInt32() != checksum.GetCurrentHashAsUInt32())
            throw new InvalidDataException("The content doesn't match its checksum.");
        output.Flush();
        output.Position = 0;

        void Skip(int count) => stream.ReadExactly(stackalloc byte[count]);

        ReadOnlySpan<byte> ReadBlock(uint size)
        {
            var count = size & ~LZ4FrameWriter.Stored;
            if (count > LargestBlock) throw new InvalidDataException($"A block can't be {count} bytes long.");
            var bytes = new byte[count];
            stream.ReadExactly(bytes);
            if (size != count) return bytes;
            var length = LZ4Codec.Decode(bytes, unpacked);
            return length >= 0 ? unpacked.AsSpan(0, length) : throw new InvalidDataException("A block is damaged.");
        }
    }
}
