namespace Zorpa.Engine;

/// <summary>All running tweens of a host.</summary>
public sealed class Tweens
{
    internal void Step(Clock clock) { }
}
