namespace Zorpa;

/// <summary>
/// A film of the content: a template whose parts move by themselves. It plays for as long as the clip with which its animator
/// begins.
/// </summary>
public sealed class VideoClip : Component
{
    /// <summary>Over when its first clip is.</summary>
    public bool IsOver => Object.Get<Animator>() is not { Progress: < 1 };
}
