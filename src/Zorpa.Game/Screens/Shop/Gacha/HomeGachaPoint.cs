/*
 * Puts a light at a given point and lets it grow there, in its normal or its premium look.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>A light on a planet: somebody who would like to come along.</summary>
public sealed class HomeGachaPoint : Component
{
    private const float Depth = -100;
    private const float LightUpTime = 0.25f;

    [Authored] private SceneObject _normalObj = null!;
    [Authored] private SceneObject _premiumObj = null!;

    public void SetPoint(bool isPremium, Vector2 position)
    {
        (_normalObj.IsActive, _premiumObj.IsActive) = (!isPremium, isPremium);
        Transform.LocalPosition = new Vector3(position, Depth);
        // UnitZ is (0, 0, 1), so the light starts without width or height; the tween brings it to
        // 1.
        Transform.LocalScale = Vector3.UnitZ;
        Object.IsActive = true;
        Tween.Scale(Transform, 1, LightUpTime).Ease(Ease.OutBack);
    }
}
