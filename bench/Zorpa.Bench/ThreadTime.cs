using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Zorpa.Bench;

/// <summary>What this thread has worked so far. Unlike a clock it doesn't run on while other programs have the processor.</summary>
public static partial class ThreadTime
{
    private const int OfThisThread = 3;

    public static double Milliseconds
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return Stopwatch.GetElapsedTime(0).TotalMilliseconds;
            _ = Read(OfThisThread, out var time);
            return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, out Time time);

    private readonly record struct Time(nint Seconds, nint Nanoseconds);
}
