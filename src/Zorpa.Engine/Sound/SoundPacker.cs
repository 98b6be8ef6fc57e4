using System.Buffers.Binary;
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Packs waves without loss. Samples hardly differ from their neighbours, so of each block only the differences are kept,
/// or the differences of those, and so on, whichever is smallest; small numbers take few bits.
/// </summary>
public sealed class SoundPacker
{
    internal const int BlockLength = 2048;
    internal const int MaxOrder = 5;

    /// <summary>A number of so many steps or more is written out plainly.</summary>
    internal const int MaxSteps = 24;
    internal const int PlainBits = 24;

    /// <summary>The reader looks at eight bytes at once.</summary>
    private const int Margin = 8;

    private readonly MemoryStream _data = new();

    /// <summary>All blocks, in their order.</summary>
    private readonly List<SoundPlace> _blocks = [];

    private ulong _bits;
    private int _bitCount;

    private SoundPacker() { }

    /// <param name="sides">One side or two, from -1 to 1.</param>
    /// <param name="loopStart">Where it goes on after the end; nowhere if not given.</param>
    /// <param name="beginnings">Samples at which it may begin, or up to a block earlier, if not always with the first.</param>
    public static byte[] Pack(double[][] sides, int? loopStart = null, params int[] beginnings)
    {
        var length = sides[0].Length;
        var packer = new SoundPacker();
        packer._data.Write(new byte[Sound.HeaderLength + beginnings.Length * SoundPlace.Length]);

        // The loop begins with a block of its own, so that the reader can jump there.
        var opening = loopStart ?? 0;
        packer.Write(sides, 0, opening);
        var loopPlace = (int)packer._data.Length;
        packer.Write(sides, opening, length);
        packer._data.Write(new byte[Margin]);

        var file = packer._data.ToArray();
        (file[0], file[1], file[Sound.HeaderLength - 1]) = (Sound.Form, (byte)sides.Length, (byte)beginnings.Length);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(2), length);
        new SoundPlace(loopStart ?? length, loopPlace).Write(file.AsSpan(6));
        for (var i = 0; i < beginnings.Length; i++)
            packer._blocks.FindLast(block => block.Sample <= beginnings[i]).Write(file.AsSpan(Sound.HeaderLength + i * SoundPlace.Length));
        return file;
    }

    private void Write(double[][] sides, int start, int end)
    {
        for (; start < end; start += BlockLength)
        {
            _blocks.Add(new SoundPlace(start, (int)_data.Length));
            foreach (var side in sides) WriteBlock(side.AsSpan(start, Math.Min(BlockLength, end - start)));
            Put(0, 7);
            _bitCount = 0;
        }
    }

    private void WriteBlock(ReadOnlySpan<double> samples)
    {
        Span<int> numbers = stackalloc int[samples.Length], best = stackalloc int[samples.Length];
        for (var i = 0; i < samples.Length; i++)
            numbers[i] = (int)Math.Clamp(Math.Round(samples[i] * short.MaxValue), short.MinValue, short.MaxValue);

        var (least, bestOrder) = (long.MaxValue, 0);
        for (var order = 0; order <= MaxOrder; order++)
        {
            long sum = 0;
            foreach (var number in numbers) sum += Math.Abs(number);
            if (sum < least)
            {
                (least, bestOrder) = (sum, order);
                numbers.CopyTo(best);
            }
            for (var i = numbers.Length - 1; i > 0; i--) numbers[i] -= numbers[i - 1];
        }

        // Measured: with steps of about the mean, music takes the least room.
        var bits = BitOperations.Log2((uint)(least / samples.Length) + 1);
        Put((uint)bestOrder, 3);
        Put((uint)bits, 5);
        foreach (var number in best) WriteNumber((uint)(number << 1 ^ number >> 31), bits);
    }

    /// <summary>Its steps as zeros closed by a one, then the rest in plain bits.</summary>
    private void WriteNumber(uint number, int bits)
    {
        var steps = number >> bits;
        if (steps >= MaxSteps)
        {
            Put(0, MaxSteps);
            Put(number, PlainBits);
            return;
        }
        Put(1, (int)steps + 1);
        Put(number & ((1u << bits) - 1), bits);
    }

    private void Put(uint value, int bits)
    {
        _bits = _bits << bits | value;
        for (_bitCount += bits; _bitCount >= 8; _bitCount -= 8) _data.WriteByte((byte)(_bits >> _bitCount - 8));
    }
}
