namespace Zorpa;

/// <summary>One of the ways in which a planet can come to rest.</summary>
public sealed class HomeGachaVelocity
{
    /// <summary>A share of its speed for each share of the way. Always above 0, so that it gets there.</summary>
    [Authored] public Curve Curve { get; set; } = null!;
}
