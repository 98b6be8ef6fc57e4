namespace Zorpa;

/// <summary>Shows its object and lets it fade.</summary>
[Later("its fades")]
public sealed class DistortionHelper : Component
{
    public void Play() => Object.IsActive = true;
}
