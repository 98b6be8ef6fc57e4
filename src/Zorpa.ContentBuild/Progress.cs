using System.Diagnostics;

namespace Zorpa.ContentBuild;

/// <summary>Tells people who wait that something happens, without a line for every little thing.</summary>
/// <param name="what">What was done with the things that are counted: "sounds were played".</param>
internal sealed class Progress(string what)
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    private readonly Lock _gate = new();
    private readonly Stopwatch _silence = Stopwatch.StartNew();
    private int _count;

    public void Done()
    {
        lock (_gate)
        {
            _count++;
            if (_silence.Elapsed < Patience) return;
            Console.WriteLine($"{_count} {what} …");
            _silence.Restart();
        }
    }
}
