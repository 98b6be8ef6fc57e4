namespace Zorpa;

/// <summary>
/// A film of the content: a template whose parts move by themselves. It plays for as long as the clip with which its animator
/// begins.
/// </summary>
public sealed class VideoClip : Component
{
    /// <summary>A film whose clip is missing never is.</summary>
    public bool IsReady => Animator is { FirstState: { } clip } animator && animator.Has(clip);

    /// <summary>Over when its first clip is.</summary>
    public bool IsOver => Animator is not { Progress: < 1 };

    private Animator? Animator => Object.Get<Animator>();
}
