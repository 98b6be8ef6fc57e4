using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// The rectangle of an interface element. Its place and size follow the parent's rectangle through the anchors;
/// the object's own position is the pivot of the rectangle.
/// </summary>
public sealed class Area : Component
{
    private static readonly Vector2 Middle = new(0.5f);

    private Vector2 _anchorMin = Middle;
    private Vector2 _anchorMax = Middle;
    private Vector2 _pivot = Middle;
    private Vector2 _sizeDelta = new(100);

    /// <summary>Where the anchors put the pivot inside the parent, before the anchored position is added.</summary>
    private Vector2 _reference;

    /// <summary>Told when the size has changed.</summary>
    public event Action? Resized;

    /// <summary>Lower left anchor, as a share of the parent's rectangle.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Change(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Change(ref _anchorMax, value);
    }

    /// <summary>The point that turns and scales keep in place, as a share of the own rectangle.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Change(ref _pivot, value);
    }

    /// <summary>How much larger this is than the space between its anchors; the size itself where they coincide.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Change(ref _sizeDelta, value);
    }

    /// <summary>Distance of the pivot from where the anchors put it.</summary>
    public Vector2 AnchoredPosition
    {
        get => Flat(Transform.LocalPosition) - _reference;
        set => Transform.LocalPosition = new Vector3(_reference + value, Transform.LocalPosition.Z);
    }

    public Vector2 Size { get; private set; } = new(100);

    /// <summary>The rectangle in the object's own space, where the pivot is zero.</summary>
    public Bounds Rect => new(-_pivot * Size, (Vector2.One - _pivot) * Size);

    /// <summary>Gives it this size whatever the anchors are.</summary>
    public void Resize(Vector2 size) => SizeDelta = size - (_anchorMax - _anchorMin) * ParentRect.Size;

    /// <summary>Follows a new parent. It stays where it is seen, or keeps its distance from the anchors.</summary>
    internal void ParentChanged(bool keepPlace) => Follow(keepPlace);

    private Bounds ParentRect => Object.Parent?.Area?.Rect ?? default;

    private void Change(ref Vector2 value, Vector2 wanted)
    {
        if (value == wanted) return;
        value = wanted;
        Follow(keepPlace: false);
    }

    private void Follow(bool keepPlace)
    {
        var parent = ParentRect;
        var anchored = AnchoredPosition;
        _reference = parent.At(_anchorMin + (_anchorMax - _anchorMin) * _pivot);
        if (!keepPlace) AnchoredPosition = anchored;

        var size = (_anchorMax - _anchorMin) * parent.Size + _sizeDelta;
        var rect = Rect;
        var resized = size != Size;
        Size = size;
        if (rect != Rect)
            foreach (var child in Object.Children) child.Area?.Follow(keepPlace: false);
        if (resized) Resized?.Invoke();
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
