using System.Numerics;
using System.Runtime.InteropServices;

namespace Zorpa.Engine.Tests;

/// <summary>What a window shows: each picture grows out of the last one. A new one of the same moment has to be the same.</summary>
internal sealed class GrownPicture(Host host) : IDisposable
{
    private readonly PixelTarget _target = new();
    private readonly PixelTarget _new = new();
    private readonly uint[] _pixels = GC.AllocateArray<uint>((int)(host.Display.Size.X * host.Display.Size.Y), pinned: true);
    private readonly uint[] _newPixels = GC.AllocateArray<uint>((int)(host.Display.Size.X * host.Display.Size.Y), pinned: true);

    private int Width => (int)host.Display.Size.X;
    private int Height => (int)host.Display.Size.Y;

    /// <summary>Shows the world as it is now.</summary>
    public void Draw() => Draw(_target, _pixels);

    /// <summary>Draws a new one. Tells where the other was out of date, and what is seen there; null where it was right.</summary>
    public string? FindFault()
    {
        _new.Forget();
        Draw(_new, _newPixels);
        var first = _newPixels.AsSpan().CommonPrefixLength(_pixels);
        if (first == _pixels.Length) return null;
        var pixel = new Vector2(first % Width, first / Width);
        return $"In step {host.Clock.Step} the picture is out of date, first of all at {pixel}, where there is "
            + $"{string.Join(", ", DrawnAt(pixel).Select(one => $"{one.GetType().Name} {one.Object}"))}.";
    }

    public void Dispose()
    {
        _target.Dispose();
        _new.Dispose();
    }

    private void Draw(PixelTarget target, uint[] pixels) =>
        target.Draw(host, Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), Width, Height, Width * sizeof(uint));

    private IEnumerable<Drawable> DrawnAt(Vector2 pixel)
    {
        var place = host.MainCamera!.ScreenToWorld(new Vector2(pixel.X + 0.5f, Height - pixel.Y - 0.5f));
        return host.Scenes.FindAll<Drawable>().Where(one => one.Bounds.Contains(new Vector2(place.X, place.Y)));
    }
}
