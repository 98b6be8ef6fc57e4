namespace Zorpa;

/// <summary>Lets copies of one thing move at different phases.</summary>
public sealed class AnimatorStartHelper : Component
{
    [Authored] private string _animName = "";

    /// <summary>As a share of the clip.</summary>
    [Authored] private float _startOffset;

    protected override void OnStarted() => Object.Get<Animator>()?.Play(_animName, _startOffset);
}
