using System.Buffers.Binary;
using System.IO.Compression;

namespace Zorpa.Engine;

/// <summary>
/// A sound as it is stored and kept in memory: packed without loss, to a third of its size, and unpacked while it plays.
/// After its end it goes on at <see cref="LoopStart"/>, so music can have an opening.
/// </summary>
public sealed class Sound
{
    /// <summary>Samples a second, of everything that sounds.</summary>
    public const int Rate = 44100;

    /// <summary>The form of the packed data; another form gets another number.</summary>
    public const byte Form = 1;

    internal const int HeaderLength = 14;

    public Sound(byte[] data)
    {
        Data = data;
        if (data.Length >= HeaderLength && data[0] == Form)
        {
            Sides = data[1];
            Length = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(2));
            LoopStart = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(6));
            LoopPlace = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(10));
        }
        if (Sides is not (1 or 2) || LoopStart < 0 || LoopStart > Length || LoopPlace < 0)
            throw new InvalidDataException("This is no packed sound, or one of another version; build the content again.");
    }

    private Sound(Sound once)
    {
        (Data, File, Sides, Length) = (once.Data, once.File, once.Sides, once.Length);
        LoopPlace = HeaderLength;
    }

    /// <summary>1, or 2 for left and right.</summary>
    public int Sides { get; }

    /// <summary>In samples, once through.</summary>
    public int Length { get; }

    /// <summary>The sample after the last one; <see cref="Length"/> when it simply ends.</summary>
    public int LoopStart { get; }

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

    /// <summary>The same without an end: after it, it begins again.</summary>
    internal Sound Repeated() => IsLoop ? this : new Sound(this);

    /// <summary>Where in the data the block lies that begins with <see cref="LoopStart"/>.</summary>
    internal int LoopPlace { get; }
}
