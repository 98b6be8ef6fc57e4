/*
 * Checks LZ4FrameWriter and LZ4FrameReader against each other and against frames built or damaged
 * by hand. Pack and Unpack wrap the two in memory streams. Noise supplies repeatable data that
 * hardly compresses, while zeros compress well. LargestBlock walks a packed frame to hold its
 * blocks to the size that its header declares.
 */
using K4os.Compression.LZ4;

namespace Zorpa.Tests;

public sealed class LZ4FrameTests
{
    private const int Kilo = 1 << 10, Mega = 1 << 20;

    /// <summary>Sizes at the borders of what a header can declare, with the number that it declares there.</summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 4)]
    [InlineData(256 * Kilo - 1, 4)]
    [InlineData(256 * Kilo, 5)]
    [InlineData(300_000, 5)]
    [InlineData(Mega, 6)]
    [InlineData(4 * Mega, 7)]
    [InlineData(9 * Mega + 1, 7)]
    public void Whatever_is_packed_can_be_unpacked(int length, int size)
    {
        foreach (var content in new[] { Noise(length), new byte[length] })
        {
            var frame = Pack(content);
            Assert.Equal(size, frame[5] >> 4);
            // The number 4 stands for 64 KB and each step multiplies by four, so 7 allows 4 MB.
            Assert.InRange(LargestBlock(frame), 0, 64 * Kilo << 2 * (size - 4));
            Assert.Equal(content, Unpack(frame));
        }
    }

    [Fact]
    public void Frames_of_earlier_writers_and_of_others_can_be_unpacked()
    {
        var content = new byte[300_000];
        var block = new byte[LZ4Codec.MaximumOutputSize(content.Length)];
        var length = LZ4Codec.Encode(content, block);
        // One block, larger than the header says, with the content's size before it and a checksum of its own behind it.
        byte[] frame = [4, 0x22, 0x4D, 0x18, 0x58, 0x40, .. new byte[8], 0, .. BitConverter.GetBytes(length), .. block[..length], 1, 2, 3, 4, 0, 0, 0, 0];
        Assert.Equal(content, Unpack(frame));
    }

    /// <summary>
    /// Byte 4 has the version in its top two bits, byte 10 is the top byte of the first block's
    /// length, and byte 20 lies in the block's data, where the content checksum tells.
    /// </summary>
    [Theory]
    [InlineData(0, 5, "It's not a lz4 frame")]
    [InlineData(4, 0x24, "Not supported version")]
    [InlineData(4, 0xE4, "Not supported version")]
    [InlineData(10, 0x7F, "A block can't be")]
    [InlineData(20, 0x55, "The content doesn't match its checksum.")]
    public void A_damaged_frame_is_told(int place, byte value, string problem)
    {
        var frame = Pack(Noise(100));
        frame[place] = value;
        Assert.StartsWith(problem, Assert.Throws<InvalidDataException>(() => Unpack(frame)).Message);
        // A cut frame ends in an IOException, which InvalidDataException isn't.
        Assert.ThrowsAny<IOException>(() => Unpack(Pack(Noise(100))[..^1]));
    }

    private static byte[] Pack(byte[] content)
    {
        using var frame = new MemoryStream();
        LZ4FrameWriter.Encode(new MemoryStream(content), frame);
        return frame.ToArray();
    }

    private static byte[] Unpack(byte[] frame)
    {
        using var content = new MemoryStream();
        LZ4FrameReader.Decode(new MemoryStream(frame), content);
        // The reader must leave the content rewound to its start.
        Assert.Equal(0, content.Position);
        return content.ToArray();
    }

    private static int LargestBlock(byte[] frame)
    {
        var largest = 0;
        // Blocks start after a 7-byte header and end at a length of 0. The top bit of a length
        // marks an uncompressed block, so it is masked off.
        for (var place = 7; BitConverter.ToInt32(frame, place) is not 0 and var size; place += 4 + (size & int.MaxValue))
            largest = Math.Max(largest, size & int.MaxValue);
        return largest;
    }

    private static byte[] Noise(int length)
    {
        var bytes = new byte[length];
        var state = 1u;
        // The top byte is taken because the low bits of such a generator repeat soon.
        for (var i = 0; i < length; i++) bytes[i] = (byte)((state = state * 1664525 + 1013904223) >> 24);
        return bytes;
    }
}
