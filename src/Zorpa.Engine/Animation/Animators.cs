namespace Zorpa.Engine;

/// <summary>All animators that play something.</summary>
internal sealed class Animators
{
    public void Step(Clock clock) { }
}
