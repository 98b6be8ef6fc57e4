using System.Buffers.Binary;

namespace Zorpa.Engine;

/// <summary>Where a reader can begin: the first sample of a block, and the byte at which that block lies.</summary>
internal readonly record struct SoundPlace(int Sample, int Byte)
{
    public const int Length = 8;

    public static SoundPlace Read(ReadOnlySpan<byte> data) =>
        new(BinaryPrimitives.ReadInt32LittleEndian(data), BinaryPrimitives.ReadInt32LittleEndian(data[4..]));

    public void Write(Span<byte> data)
    {
        BinaryPrimitives.WriteInt32LittleEndian(data, Sample);
        BinaryPrimitives.WriteInt32LittleEndian(data[4..], Byte);
    }
}
