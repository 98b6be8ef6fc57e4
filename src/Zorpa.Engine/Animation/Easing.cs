namespace Zorpa.Engine;

public static class Easing
{
    private const float Overshoot = 1.70158f;

    private static readonly Dictionary<string, Ease> ByName =
        Enum.GetNames<Ease>().ToDictionary(name => char.ToLowerInvariant(name[0]) + name[1..], Enum.Parse<Ease>);

    /// <summary>How much of the way is done after a share of the time. Back and Elastic pass 1 on their way.</summary>
    public static float At(this Ease ease, float share)
    {
        if (ease == Ease.Linear) return share;
        if (ease == Ease.Smooth) return share * share * (3 - 2 * share);
        var (shape, side) = Math.DivRem(ease - Ease.InSine, 3);
        return side switch
        {
            0 => In(shape, share),
            1 => 1 - In(shape, 1 - share),
            _ => share < 0.5f ? In(shape, share * 2) / 2 : 1 - In(shape, 2 - share * 2) / 2,
        };
    }

    /// <summary>Reads a name as content writes it.</summary>
    internal static Ease Parse(string name) => ByName.TryGetValue(name, out var ease)
        ? ease
        : throw new FormatException($"\"{name}\" is no ease; write one of {string.Join(", ", ByName.Keys)}.");

    private static float In(int shape, float t) => shape switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * ((Overshoot + 1) * t - Overshoot),
        5 => InElastic(t),
        _ => 1 - Bounce(1 - t),
    };

    /// <summary>Swings three times, each time ever so much wider.</summary>
    private static float InElastic(float t) =>
        t is 0 or 1 ? t : -MathF.Pow(2, 10 * t - 10) * MathF.Sin((10 * t - 10.75f) * MathF.Tau / 3);

    /// <summary>A ball that falls onto 1 and hops three times, each hop half as long as the one before.</summary>
    private static float Bounce(float t)
    {
        const float gravity = 2.75f * 2.75f;
        var (middle, floor) = t switch
        {
            < 1 / 2.75f => (0f, 0f),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        return gravity * (t - middle) * (t - middle) + floor;
    }
}
