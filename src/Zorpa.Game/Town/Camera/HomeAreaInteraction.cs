namespace Zorpa;

/// <summary>The ground of the town: a finger drags it, two fingers bring it nearer.</summary>
public sealed class HomeAreaInteraction : Component
{
    /// <summary>What can be seen of the town.</summary>
    public Bounds Bounds => default;
}
