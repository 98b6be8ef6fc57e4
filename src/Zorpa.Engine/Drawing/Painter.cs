namespace Zorpa.Engine;

/// <summary>Draws the world of a host in its one order.</summary>
public sealed class Painter : IDisposable
{
    internal Painter(Host host) => Host = host;

    internal Host Host { get; }

    /// <summary>Draws the world as it is now.</summary>
    public Picture Draw() => new((int)Host.Display.Size.X, (int)Host.Display.Size.Y);

    /// <summary>Where something is drawn, later ones on top; touches ask this to find what lies in front.</summary>
    internal DrawingOrder OrderOf(Drawable drawable) => default;

    public void Dispose() { }
}
