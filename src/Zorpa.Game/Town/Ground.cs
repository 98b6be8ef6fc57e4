namespace Zorpa;

/// <summary>Who stands lower on the ground stands nearer.</summary>
internal static class Ground
{
    /// <summary>Above everything that stands.</summary>
    public const int InTheAir = 30000;

    private const int Middle = 2000, StepsPerUnit = 40;

    /// <summary>The order in which something is drawn that stands at that height of the town.</summary>
    public static int OrderAt(float y) => Middle - (int)MathF.Round(y * StepsPerUnit);
}
