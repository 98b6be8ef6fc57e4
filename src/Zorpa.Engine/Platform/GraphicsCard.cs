namespace Zorpa.Engine;

/// <summary>
/// Tells whether there can be a card without asking OpenGL: where there is none, it brings a whole compiler along to play one,
/// which takes more memory than the game.
/// </summary>
internal static class GraphicsCard
{
    /// <summary>Of the usual drivers, of the one that brings its own, and of a system inside another one.</summary>
    private static readonly string[] Devices = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    public static bool MayBeThere => !OperatingSystem.IsLinux() || Devices.Any(Path.Exists);
}
