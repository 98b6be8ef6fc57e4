using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>What is done to the colours of a drawable after its tint.</summary>
internal readonly record struct Look(bool IsGrey, int Light, bool IsAdditive)
{
    /// <summary>Finer steps could not be told apart, and each costs a filter.</summary>
    private const int LightSteps = 32;

    public Look(Drawable drawable)
        : this(drawable.IsGrey, (int)MathF.Round(Math.Clamp(drawable.Light, 0, 1) * LightSteps), drawable.IsAdditive) { }

    public SKBlendMode Blend => IsAdditive ? SKBlendMode.Plus : SKBlendMode.SrcOver;

    public bool HasFilter => IsGrey || Light > 0;

    public SKColorFilter MakeFilter()
    {
        var white = (float)Light / LightSteps;
        var kept = 1 - white;
        var (r, g, b) = (0.299f * kept, 0.587f * kept, 0.114f * kept);
        return SKColorFilter.CreateColorMatrix(IsGrey
            ? [r, g, b, 0, white, r, g, b, 0, white, r, g, b, 0, white, 0, 0, 0, 1, 0]
            : [kept, 0, 0, 0, white, 0, kept, 0, 0, white, 0, 0, kept, 0, white, 0, 0, 0, 1, 0]);
    }
}
