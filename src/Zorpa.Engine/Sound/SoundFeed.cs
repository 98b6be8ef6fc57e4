using System.IO.Compression;

namespace Zorpa.Engine;

/// <summary>
/// The data of a long sound while it plays. Some seconds of it are in memory, and meanwhile another thread reads the next ones.
/// </summary>
internal sealed class SoundFeed : IDisposable
{
    public const int PieceLength = 256 << 10;

    /// <summary>More than one block takes with both its sides.</summary>
    private const int Overlap = 32 << 10;

    private readonly Sound _sound;
    private readonly byte[][] _pieces = [new byte[Overlap + PieceLength], new byte[Overlap + PieceLength]];
    private ZipArchiveEntry? _file;
    private Stream? _stream;
    private int _turn;
    private bool _isLast;
    private Task<int> _reading;

    public SoundFeed(Sound sound)
    {
        _sound = sound;
        (Data, End) = (sound.Data, sound.Data.Length);
        _reading = Task.Run(() => Read(Math.Max(PieceLength, sound.Start.Byte)));
    }

    /// <summary>What is in memory now.</summary>
    public byte[] Data { get; private set; }

    /// <summary>Where the data ends.</summary>
    public int End { get; private set; }

    /// <summary>Sees to it that a whole block can be read, and tells where it lies then.</summary>
    public int Reach(int place)
    {
        if (_isLast || End - place >= Overlap) return place;
        // It may begin far behind the start of the file.
        return Take(Data.AsSpan(Math.Min(place, End)..End));
    }

    /// <summary>Where the sound goes on after its end.</summary>
    public int Repeat()
    {
        while (!_isLast) Take([]);
        return Take([]);
    }

    public void Dispose() => _reading.ContinueWith(_ =>
    {
        _stream?.Dispose();
        _file?.Archive.Dispose();
    }, TaskScheduler.Default);

    /// <param name="rest">What of the last piece is still to be played.</param>
    private int Take(ReadOnlySpan<byte> rest)
    {
        // It began seconds ago.
        var count = _reading.GetAwaiter().GetResult();
        var start = Overlap - rest.Length;
        rest.CopyTo(_pieces[_turn].AsSpan(start));
        (Data, End, _isLast) = (_pieces[_turn], Overlap + count, count < PieceLength);
        _turn = 1 - _turn;
        if (!_isLast || _sound.IsLoop) _reading = Task.Run(() => Read(_isLast ? _sound.Loop.Byte : null));
        return start;
    }

    /// <param name="from">Where in the file; otherwise it goes on.</param>
    private int Read(int? from)
    {
        try
        {
            if (from is { } start)
            {
                _stream?.Dispose();
                _stream = (_file ??= _sound.File!()).Open();
                for (var left = start; left > 0;) left -= _stream.ReadAtLeast(_pieces[_turn].AsSpan(0, Math.Min(left, PieceLength)), 1);
            }
            return _stream!.ReadAtLeast(_pieces[_turn].AsSpan(Overlap), PieceLength, throwOnEndOfStream: false);
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            // The thread of the sound device can't catch it, so the rest is silence.
            return 0;
        }
    }
}
