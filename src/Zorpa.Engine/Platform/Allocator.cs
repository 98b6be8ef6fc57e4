using System.Runtime.InteropServices;

namespace Zorpa.Engine;

/// <summary>Where drawing, sound and the system get their memory, which no collector tidies up.</summary>
public static partial class Allocator
{
    private const int LargeBlock = -3, MostArenas = -8;

    /// <summary>
    /// Pictures go back to the system as soon as they are let go, and the many threads share what they leave behind. Without
    /// this, a program keeps the room of the largest scene it ever showed.
    /// </summary>
    public static void Tidy()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = Set(LargeBlock, 128 << 10);
            _ = Set(MostArenas, 2);
        }
        catch (EntryPointNotFoundException)
        {
            // Some systems are tidy by themselves.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int option, int value);
}
