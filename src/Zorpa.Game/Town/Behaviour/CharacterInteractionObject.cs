namespace Zorpa;

/// <summary>A thing that visitors use together.</summary>
public sealed class CharacterInteractionObject : BaseSceneObject
{
    public void RenewInteractionObject(string animName) => PlayAnimation(animName);
}
