namespace Zorpa.Engine;

/// <summary>Makes the music softer as long as its object is there: for popups, behind which it goes on.</summary>
public sealed class Hush : Component
{
    [Authored] public float Decibels { get; set; } = 4;

    protected override void OnEnabled() => Host.Sounds.Hushes.Add(this);

    protected override void OnDisabled() => Host.Sounds.Hushes.Remove(this);
}
