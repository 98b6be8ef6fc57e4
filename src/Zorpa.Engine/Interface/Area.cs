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

    /// <summary>The rectangle that the elements below have followed.</summary>
    private Bounds _followed;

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
        get => Transform.LocalPosition.AsVector2() - _reference;
        set => Transform.LocalPosition = new Vector3(_reference + value, Transform.LocalPosition.Z);
    }

    public Vector2 Size { get; private set; }

    /// <summary>The rectangle in the object's own space, where the pivot is zero.</summary>
    public Bounds Rect => new(-_pivot * Size, (Vector2.One - _pivot) * Size);

    /// <summary>Gives it this size whatever the anchors are.</summary>
    public void Resize(Vector2 size) => SizeDelta = size - (_anchorMax - _anchorMin) * ParentRect.Size;

    /// <summary>
    /// Arranges everything below at once, which else happens at the end of the step: for those who need to know
    /// sizes and places now.
    /// </summary>
    public void Rebuild() => Layouts.ArrangeNow(Object);

    /// <summary>
    /// Follows a new parent. It stays where and as large as it is seen, or keeps what it had relative to the anchors.
    /// </summary>
    internal void ParentChanged(bool keepPlace)
    {
        if (keepPlace) _sizeDelta = Size - (_anchorMax - _anchorMin) * ParentRect.Size;
        Follow(keepPlace);
    }

    /// <summary>
    /// Takes a place along one axis (0 across, 1 down) by its distance from the parent's left or upper edge,
    /// and lets go of whatever its anchors held on to there.
    /// </summary>
    internal void Place(int axis, float distance, float length)
    {
        // The left edge is at share 0 across, the upper edge at share 1 up: the axis is its own anchor.
        _anchorMin[axis] = _anchorMax[axis] = axis;
        _sizeDelta[axis] = length;
        Follow(keepPlace: true);
        var position = AnchoredPosition;
        position[axis] = axis == 0 ? distance + _pivot.X * length : (_pivot.Y - 1) * length - distance;
        AnchoredPosition = position;
    }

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
        var resized = size != Size;
        Size = size;
        if (_followed != Rect)
        {
            _followed = Rect;
            // Who hears of a new size may change the tree, so this counts instead of walking.
            var children = Object.Children;
            for (var i = 0; i < children.Count; i++) children[i].Area?.Follow(keepPlace: false);
        }
        if (resized) Host.Log.Tell(this, Resized);
    }
}
