using System.Numerics;

namespace Zorpa;

/// <summary>Where a visitor holds such a thing, while it does certain things.</summary>
public sealed class CharacterInteractionObjectPoint : Component
{
    private CharacterInteractionObject? _targetObject;

    /// <summary>What it does with the thing; else nothing is seen of it.</summary>
    [Authored] public string[] ActiveAnimationNames { get; private set; } = [];

    public void SetTarget(SceneObject target)
    {
        target.SetParent(Object, keepWorld: false);
        (target.Transform.LocalPosition, target.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        _targetObject = target.Get<CharacterInteractionObject>();
        _targetObject?.Init();
    }

    public void RenewInteractionObject(string characterId, string animationName)
    {
        Object.IsActive = ActiveAnimationNames.Contains(animationName);
        if (Object.IsActive) _targetObject?.RenewInteractionObject($"{characterId}_{animationName}");
    }
}
