namespace Zorpa;

/// <summary>What clips of a character can call. It stands beside the animator.</summary>
public sealed class CharacterAnimationReceiver : Component
{
    private CharacterBody? _body;

    public void Init(CharacterBody body) => _body = body;

    public void ShowShadow() => _body?.ShowShadow();

    public void HideShadow() => _body?.HideShadow();
}
