using System.Numerics;

namespace Zorpa;

// The shadow on the ground, also while a finger lifts the character.
public sealed partial class CharacterBody
{
    /// <summary>How much larger it is in the hand than on the ground.</summary>
    public const float DragMaxSize = 2;

    private const float DragShadowMaxSize = 0.25f;
    private const float DragShadowMaxHeight = 1;

    // A round shadow that lies on the ground: its turn tells how much from above it is seen.
    private static readonly Quaternion FrontShadowRot = LeanBack(100);
    private static readonly Quaternion QuarterShadowRot = LeanBack(108);

    private Drawable? _shadow;
    private Vector3 _shadowSize = Vector3.One;

    public void ShowShadow() => _shadow?.Object.IsActive = true;

    public void HideShadow() => _shadow?.Object.IsActive = false;

    /// <summary>It always lies right behind its character. In the town that has a place of its own, which a lesson may raise.</summary>
    public void ChangeShadowLayer(string layer, int order)
    {
        _shadow?.DrawingLayer = layer;
        _shadow?.Order = order;
        if (SetType != CharacterSetType.Home) StandIn(layer, order + 1);
    }

    public void ChangeShadowSortingOrder(int order) => ChangeShadowLayer(_shadow?.DrawingLayer ?? "", order);

    public void RotateShadow(ShadowRotateType type)
    {
        switch (type)
        {
            case ShadowRotateType.FrontView: _shadow?.Transform.LocalRotation = FrontShadowRot; break;
            case ShadowRotateType.QuarterView: _shadow?.Transform.LocalRotation = QuarterShadowRot; break;
        }
    }

    /// <summary>The longer a finger rests on it, the higher it is lifted.</summary>
    /// <param name="progress">0 to 1.</param>
    public void DragIngShadow(float progress)
    {
        PlaceShadow(float.Lerp(1, DragShadowMaxSize, progress), float.Lerp(0, -DragShadowMaxHeight, progress));
        SetScale(_homeScale * float.Lerp(1, DragMaxSize, progress));
    }

    public void DragExitShadow()
    {
        PlaceShadow(1, 0);
        SetScale(_homeScale);
    }

    private static Quaternion LeanBack(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(degrees));

    private void FindShadow()
    {
        _shadow = Object.GetFindPoint(FindPointType.SHADOW)?.Object.Get<Drawable>();
        _shadowSize = _shadow?.Transform.LocalScale ?? Vector3.One;
    }

    private void PlaceShadow(float size, float height)
    {
        _shadow?.Transform.LocalScale = _shadowSize * size;
        _shadow?.Transform.LocalPosition = new Vector3(0, height, 0);
    }

    private void StandIn(string layer, int order)
    {
        _figure?.DrawingLayer = layer;
        _figure?.Order = order;
    }
}
