/*
 * Turns packed bits back into float samples, block by block, as SoundPacker wrote them. Open sets
 * where to begin; Read then hands out parts of the block in memory and unpacks the next one when
 * that is used up. For a sound with a File, the bytes come from a SoundFeed, and the bit position
 * counts within the feed's current buffer.
 */
using System.Buffers.Binary;
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Unpacks a sound block by block while it plays, and makes no garbage. Damaged data sounds wrong but does no harm:
/// the thread of the sound device can't catch an error.
/// </summary>
internal sealed class SoundReader
{
    private readonly float[][] _block = [new float[SoundPacker.BlockLength], new float[SoundPacker.BlockLength]];
    private Sound? _sound;
    private SoundFeed? _feed;
    private byte[] _data = [];
    private int _dataEnd;
    private long _bit;
    private int _position;
    /// <summary>
    /// The block in memory holds the samples from here up to _end, and _position moves between the
    /// two.
    /// </summary>
    private int _start;
    private int _end;

    public void Open(Sound? sound)
    {
        _feed?.Dispose();
        _feed = sound?.File is null ? null : new SoundFeed(sound);
        _sound = sound;
        _data = sound?.Data ?? [];
        _dataEnd = _data.Length;
        var (sample, place) = sound?.Start ?? default;
        _position = _start = _end = sample;
        _bit = place * 8L;
    }

    /// <summary>The next samples of both sides, as many as are ready; none after the end.</summary>
    public bool Read(int most, out ReadOnlySpan<float> left, out ReadOnlySpan<float> right)
    {
        left = right = default;
        if (_sound is null || _position == _end && !Unpack(_sound)) return false;
        var (from, count) = (_position - _start, Math.Min(most, _end - _position));
        left = _block[0].AsSpan(from, count);
        // One side gives index 0, so left and right then share the same samples.
        right = _block[_sound.Sides - 1].AsSpan(from, count);
        _position += count;
        return true;
    }

    private bool Unpack(Sound sound)
    {
        var place = (int)(_bit >> 3);
        if (_position == sound.Length)
        {
            if (!sound.IsLoop) return false;
            _position = sound.Loop.Sample;
            place = _feed?.Repeat() ?? sound.Loop.Byte;
        }
        else if (_feed is not null)
        {
            place = _feed.Reach(place);
        }
        // Repeat and Reach may switch to the feed's other buffer, and place is an offset into that
        // one.
        if (_feed is not null) (_data, _dataEnd) = (_feed.Data, _feed.End);
        _bit = place * 8L;
        // A block stops short at the loop start: with a loop from 3000, blocks begin at 0, 2048
        // and 3000.
        var stretch = _position < sound.LoopStart ? sound.LoopStart : sound.Length;
        _start = _position;
        _end = Math.Min(stretch, _start + SoundPacker.BlockLength);
        for (var side = 0; side < sound.Sides; side++) Unpack(_block[side].AsSpan(0, _end - _start));
        // The packer fills a block up to a whole byte, so bit 17 becomes 24.
        _bit = _bit + 7 & ~7;
        return true;
    }

    /// <summary>
    /// Sums the differences up again, from zero for each side of a block. Order 2 with 10, -8, 1
    /// gives 10, 12, 15.
    /// </summary>
    private void Unpack(Span<float> into)
    {
        var order = Take(3);
        var bits = (int)Take(5);
        // Each is the difference of the one before it; the first is the sample.
        int d0 = 0, d1 = 0, d2 = 0, d3 = 0, d4 = 0;
        for (var i = 0; i < into.Length; i++)
        {
            var number = TakeNumber(bits);
            switch (order)
            {
                case 0: d0 = number; break;
                case 1: d0 += number; break;
                case 2: d0 += d1 += number; break;
                case 3: d0 += d1 += d2 += number; break;
                case 4: d0 += d1 += d2 += d3 += number; break;
                default: d0 += d1 += d2 += d3 += d4 += number; break;
            }
            into[i] = (short)d0 * (1f / short.MaxValue);
        }
    }

    private int TakeNumber(int bits)
    {
        var ahead = Look();
        var steps = BitOperations.LeadingZeroCount(ahead);
        uint number;
        if (steps >= SoundPacker.MaxSteps)
        {
            number = (uint)(ahead << SoundPacker.MaxSteps >> 64 - SoundPacker.PlainBits);
            _bit += SoundPacker.MaxSteps + SoundPacker.PlainBits;
        }
        else
        {
            // Shifting right in two parts keeps bits = 0 right, as C# treats a shift by 64 as one
            // by 0. With bits = 2, 000101 is 3 steps and a rest of 1, so 13.
            number = (uint)steps << bits | (uint)(ahead << steps + 1 >> 1 >> 63 - bits);
            _bit += steps + 1 + bits;
        }
        // The lowest bit holds the sign: 13 becomes -7, and 12 becomes 6.
        return (int)(number >> 1) ^ -(int)(number & 1);
    }

    private uint Take(int bits)
    {
        var value = (uint)(Look() >> 64 - bits);
        _bit += bits;
        return value;
    }

    /// <summary>The next 57 bits or more, from the top; zeros after the end.</summary>
    private ulong Look()
    {
        var place = _bit >> 3;
        // Eight bytes are read at once, so they must lie before _dataEnd; a feed's buffer may hold
        // old bytes behind it.
        return place > _dataEnd - 8 ? 0 : BinaryPrimitives.ReadUInt64BigEndian(_data.AsSpan((int)place)) << (int)(_bit & 7);
    }
}
