namespace Zorpa.Engine;

/// <summary>How much a picture may cost. Only eyes see a difference: whatever takes its time takes the same at every level.</summary>
/// <param name="Particles">The share of them that is drawn.</param>
/// <param name="MostRows">Pictures drawn in memory have no more pixels from top to bottom, and are stretched to the window.</param>
public sealed record Quality(float Particles, int MostRows)
{
    /// <summary>From the cheapest up.</summary>
    public static IReadOnlyList<Quality> Levels { get; } =
        [new(0.35f, (int)Canvas.Reference.Y), new(0.7f, 2 * (int)Canvas.Reference.Y), new(1, int.MaxValue)];
}
