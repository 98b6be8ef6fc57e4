namespace Zorpa;

/// <summary>Where a finger pulls the saucer down.</summary>
public sealed class HomeGachaDrag : Component, IPressed, IDragged, IReleased, ILeft
{
    private const float DRAG_MAX_AMOUNT = -300;

    private HomeGachaAction _gachaAction = null!;
    private Touch? _touch;
    private float _pressedAt;
    private float _dragDelta;
    private bool _isDragging;

    public void OnPressed(Touch touch)
    {
        // A second finger has no say.
        if (_touch is not null) return;
        (_touch, _pressedAt, _dragDelta, _isDragging) = (touch, HeightOf(touch), 0, false);
    }

    public void OnDragged(Touch touch)
    {
        if (touch != _touch) return;
        var delta = HeightOf(touch) - _pressedAt;
        if (delta == _dragDelta) return;
        _dragDelta = delta;
        if (!_isDragging) _gachaAction.OnDragStart();
        _isDragging = true;
        _gachaAction.OnDragIng(Math.Clamp(_dragDelta / DRAG_MAX_AMOUNT, 0, 1));
    }

    public void OnReleased(Touch touch)
    {
        if (touch == _touch) End(isStart: _dragDelta < DRAG_MAX_AMOUNT);
    }

    /// <summary>Beyond the edge of the screen it is still held; but a call can take the finger away for good.</summary>
    public void OnLeft(Touch touch)
    {
        if (touch == _touch && touch.Target != Object) End(isStart: false);
    }

    protected override void OnCreated() => _gachaAction = Object.FindAbove<HomeGachaAction>()!;

    protected override void OnDisabled() => _touch = null;

    private void End(bool isStart)
    {
        _touch = null;
        if (_isDragging) _gachaAction.OnDragEnd(isStart);
    }

    private float HeightOf(Touch touch) => Transform.ToLocal(touch.World).Y;
}
