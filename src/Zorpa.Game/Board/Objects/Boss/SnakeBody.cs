namespace Zorpa;

/// <summary>A part of the boss behind its head.</summary>
public sealed class SnakeBody : BaseAnimatingSprite
{
    private const float TimeToLeave = 0.2f;

    private string _defaultAnimName = "";

    public override void PullUpToHigherLayer() => ChangeLayerOfAll(GetHigherLayerName);

    public override void RestoreHigherOrder() => ChangeLayerOfAll(GetNormalLayerName);

    /// <param name="default">What it does afterwards, and whenever it does nothing else.</param>
    public void PlayDefault(string animation, string @default)
    {
        _defaultAnimName = @default;
        PlayAnimation(animation);
    }

    public void PlayStoredDefault() => PlayAnimation(_defaultAnimName);

    public void PlayScaleTween() => Tween.Scale(Transform, 0, TimeToLeave);

    /// <summary>Back into the burrow.</summary>
    public void Leave()
    {
        PlayScaleTween();
        Util.DelayedAction(Object.Destroy, TimeToLeave);
    }
}
