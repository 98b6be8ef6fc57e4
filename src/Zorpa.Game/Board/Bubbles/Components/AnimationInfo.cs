namespace Zorpa;

/// <summary>A clip that a bubble plays some seconds after the moment's own delay, and its sound.</summary>
public sealed class AnimationInfo
{
    [Authored] public string animationName = "";
    [Authored] public float DelayTime;
    [Authored] public string SfxName = "";
}
