using System.Collections.Concurrent;

namespace Zorpa.Sdk;

/// <summary>
/// What is told to people instead of the game: lines in the file logs/NAME.log, and older ones in NAME.1.log and so on. For
/// calls from any thread, which neither wait nor fail. No token belongs in here.
/// </summary>
internal sealed class Journal : IDisposable
{
    public const int LargestFile = 1 << 20;
    public const int OlderFiles = 3;

    /// <summary>A disk may be too slow for a game that tells the same in every step.</summary>
    private const int MostWaiting = 1000;
    private const int LongestLine = 1 << 14;

    private readonly Folder _folder = Host.Current.Storage.Sub("logs");
    private readonly TimeProvider _time = Host.Current.Settings.Time;
    private readonly ConcurrentQueue<(string Name, string Line)> _waiting = new();
    private readonly Lock _files = new();
    private bool _isBusy;

    /// <summary>Adds a line with the time and these parts, between tabs.</summary>
    public void Add(string name, params IEnumerable<string> parts)
    {
        if (_waiting.Count >= MostWaiting) return;
        var line = $"{_time.GetUtcNow():yyyy-MM-ddTHH:mm:ss.fffZ}\t{string.Join('\t', parts)}".ReplaceLineEndings(" | ");
        _waiting.Enqueue((name, line.Length > LongestLine ? line[..LongestLine] : line));
        if (!Interlocked.Exchange(ref _isBusy, true)) Task.Run(Write);
    }

    /// <summary>The game ends, and what still waits is written.</summary>
    public void Dispose() => Write();

    private void Write()
    {
        lock (_files)
        {
            // Whoever adds a line from now on has it written by somebody else, if not by this loop.
            Volatile.Write(ref _isBusy, false);
            while (_waiting.TryDequeue(out var next)) Write(next.Name, next.Line);
        }
    }

    private void Write(string name, string line)
    {
        try
        {
            var file = _folder.Find($"{name}.log");
            if (new FileInfo(file) is { Exists: true, Length: >= LargestFile }) MoveOn(name);
            Directory.CreateDirectory(_folder.Location);
            File.AppendAllText(file, $"{line}\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Errors end up in here, so this one has nowhere to go.
        }
    }

    private void MoveOn(string name)
    {
        for (var age = OlderFiles; age > 0; age--)
        {
            var younger = _folder.Find(age == 1 ? $"{name}.log" : $"{name}.{age - 1}.log");
            if (File.Exists(younger)) File.Move(younger, _folder.Find($"{name}.{age}.log"), overwrite: true);
        }
    }
}
