namespace Zorpa;

/// <summary>Where a finger turns the visitor.</summary>
public sealed class HomeCharacterDrag : Component, IPressed, IDragged
{
    private float _finger;

    /// <summary>Told how far the finger has gone to the right, in reference pixels.</summary>
    public Action<float>? Dragged { get; set; }

    public void OnPressed(Touch touch) => _finger = PlaceOf(touch);

    public void OnDragged(Touch touch)
    {
        var place = PlaceOf(touch);
        if (place != _finger) Dragged?.Invoke(place - _finger);
        _finger = place;
    }

    private float PlaceOf(Touch touch) => Transform.ToLocal(touch.World).X;
}
