using System.Buffers.Binary;
using System.IO.Compression;

namespace Zorpa.Engine;

/// <summary>
/// A sound as it is stored and kept in memory: packed without loss, to a third of its size, and unpacked while it plays.
/// After its end it goes on at <see cref="LoopStart"/>, so music can have an opening; or it has several beginnings, so that
/// what is heard often isn't always the same.
/// </summary>
public sealed class Sound
{
    /// <summary>Samples a second, of everything that sounds.</summary>
    public const int Rate = 44100;

    /// <summary>The form of the packed data; another form gets another number.</summary>
    public const byte Form = 2;

    /// <summary>Form, sides, length, the place of the loop, and the number of beginnings, whose places follow.</summary>
    internal const int HeaderLength = 7 + SoundPlace.Length;

    private readonly SoundPlace[] _beginnings = [];

    public Sound(byte[] data)
    {
        Data = data;
        if (data.Length >= HeaderLength && data[0] == Form)
        {
            Sides = data[1];
            Length = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(2));
            Loop = SoundPlace.Read(data.AsSpan(6));
            _beginnings = new SoundPlace[Math.Min(data[HeaderLength - 1], (data.Length - HeaderLength) / SoundPlace.Length)];
            for (var i = 0; i < _beginnings.Length; i++)
                _beginnings[i] = SoundPlace.Read(data.AsSpan(HeaderLength + i * SoundPlace.Length));
            Start = new SoundPlace(0, HeaderLength + _beginnings.Length * SoundPlace.Length);
        }
        if (Sides is not (1 or 2) || !IsWithin(Loop) || !_beginnings.All(IsWithin))
            throw new InvalidDataException("This is no packed sound, or one of another version; build the content again.");
    }

    /// <summary>1, or 2 for left and right.</summary>
    public int Sides { get; }

    /// <summary>In samples, once through.</summary>
    public int Length { get; }

    /// <summary>The sample after the last one; <see cref="Length"/> when it simply ends.</summary>
    public int LoopStart => Loop.Sample;

    public bool IsLoop => LoopStart < Length;

    /// <summary>All of it, or the beginning of what is read from <see cref="File"/> while it plays.</summary>
    public byte[] Data { get; }

    /// <summary>Opens the file of a long sound, in an archive that is the caller's.</summary>
    internal Func<ZipArchiveEntry>? File { get; private init; }

    /// <summary>Reads no more than the beginning of a long sound.</summary>
    internal static Sound Open(Func<ZipArchiveEntry> open)
    {
        var file = open();
        using var archive = file.Archive;
        using var stream = file.Open();
        var data = new byte[Math.Min(file.Length, SoundFeed.PieceLength)];
        stream.ReadExactly(data);
        return new Sound(data) { File = data.Length < file.Length ? open : null };
    }

    internal SoundPlace Start { get; private set; }

    internal SoundPlace Loop { get; private set; }

    /// <summary>The same without an end: after it, it begins again.</summary>
    internal Sound Repeated() => IsLoop ? this : With(Start, loop: Start);

    /// <summary>The same from another beginning. They take turns, however high the number; most sounds have only one.</summary>
    internal Sound BegunAt(uint number) =>
        _beginnings.Length == 0 ? this : With(_beginnings[number % _beginnings.Length], Loop);

    private Sound With(SoundPlace start, SoundPlace loop)
    {
        var copy = (Sound)MemberwiseClone();
        (copy.Start, copy.Loop) = (start, loop);
        return copy;
    }

    private bool IsWithin(SoundPlace place) => place is { Sample: >= 0, Byte: >= 0 } && place.Sample <= Length;
}
