namespace Zorpa;

/// <summary>Shows its object and lets it fade.</summary>
public sealed class DistortionHelper : Component
{
    public void Play()
    {
        Object.IsActive = true;
        foreach (var part in Object.Components)
            if (part is Fade fade) fade.Play();
    }

    protected override void OnDisabled() => Object.IsActive = false;
}
