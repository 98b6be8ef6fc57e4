using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Fingers on the screen and keys of the device. The window reports them in screen points (pixels from the
/// lower left corner); the next step hands them to what lies below.
/// </summary>
public sealed class Touches
{
    internal Touches(Host host) => Host = host;

    internal Host Host { get; }

    public void Press(int finger, Vector2 screen) { }
    public void Move(int finger, Vector2 screen) { }
    public void Release(int finger) { }

    /// <summary>Two fingers moving apart or together; above 0 apart.</summary>
    public void Pinch(Vector2 screen, float amount) { }

    /// <summary>The back key, which is Escape on a keyboard.</summary>
    public void HoldBack(bool isDown) { }

    internal void Step() { }
}
