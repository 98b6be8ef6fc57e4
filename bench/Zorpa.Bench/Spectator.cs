using System.Runtime.InteropServices;

namespace Zorpa.Bench;

/// <summary>Sees some of a host's pictures and hears all its sounds, so that what they take is there as in a window.</summary>
public sealed unsafe class Spectator(Host host) : IDisposable
{
    /// <summary>Enough to see everything that stays for a moment.</summary>
    private const int StepsBetweenPictures = 10;

    private readonly (int Width, int Height) _size = ((int)host.Display.Size.X, (int)host.Display.Size.Y);
    private readonly void* _pixels = NativeMemory.Alloc((nuint)(4 * host.Display.Size.X * host.Display.Size.Y));
    private readonly PixelTarget _target = new();
    private readonly Mixer _mixer = host.Sounds.Connect();
    private readonly float[] _samples = new float[2 * Sound.Rate / Clock.StepsPerSecond];

    /// <summary>After each step.</summary>
    public void Watch()
    {
        _mixer.Fill(_samples);
        if (host.Clock.Step % StepsBetweenPictures == 0) _target.Draw(host, (nint)_pixels, _size.Width, _size.Height, 4 * _size.Width);
    }

    public void Dispose()
    {
        _target.Dispose();
        NativeMemory.Free(_pixels);
    }
}
