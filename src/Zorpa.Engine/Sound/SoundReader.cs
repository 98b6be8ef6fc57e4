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
    private long _bit;
    private int _position;
    private int _start;
    private int _end;

    public void Open(Sound? sound)
    {
        _sound = sound;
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
        right = _block[_sound.Sides - 1].AsSpan(from, count);
        _position += count;
        return true;
    }

    private bool Unpack(Sound sound)
    {
        if (_position == sound.Length)
        {
            if (!sound.IsLoop) return false;
            _position = sound.Loop.Sample;
            _bit = sound.Loop.Byte * 8L;
        }
        var stretch = _position < sound.LoopStart ? sound.LoopStart : sound.Length;
        _start = _position;
        _end = Math.Min(stretch, _start + SoundPacker.BlockLength);
        for (var side = 0; side < sound.Sides; side++) Unpack(sound.Data, _block[side].AsSpan(0, _end - _start));
        _bit = _bit + 7 & ~7;
        return true;
    }

    private void Unpack(byte[] data, Span<float> into)
    {
        var order = Take(data, 3);
        var bits = (int)Take(data, 5);
        // Each is the difference of the one before it; the first is the sample.
        int d0 = 0, d1 = 0, d2 = 0, d3 = 0, d4 = 0;
        for (var i = 0; i < into.Length; i++)
        {
            var number = TakeNumber(data, bits);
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

    private int TakeNumber(byte[] data, int bits)
    {
        var ahead = Look(data);
        var steps = BitOperations.LeadingZeroCount(ahead);
        uint number;
        if (steps >= SoundPacker.MaxSteps)
        {
            number = (uint)(ahead << SoundPacker.MaxSteps >> 64 - SoundPacker.PlainBits);
            _bit += SoundPacker.MaxSteps + SoundPacker.PlainBits;
        }
        else
        {
            number = (uint)steps << bits | (uint)(ahead << steps + 1 >> 1 >> 63 - bits);
            _bit += steps + 1 + bits;
        }
        return (int)(number >> 1) ^ -(int)(number & 1);
    }

    private uint Take(byte[] data, int bits)
    {
        var value = (uint)(Look(data) >> 64 - bits);
        _bit += bits;
        return value;
    }

    /// <summary>The next 57 bits or more, from the top; zeros after the end.</summary>
    private ulong Look(byte[] data)
    {
        var place = _bit >> 3;
        return place > data.Length - 8 ? 0 : BinaryPrimitives.ReadUInt64BigEndian(data.AsSpan((int)place)) << (int)(_bit & 7);
    }
}
