namespace Zorpa;

/// <summary>Tells a class about fingers on a picture of its own.</summary>
public abstract class BaseInputSystem : Component
{
    protected Image? _touchableArea;

    protected abstract void InitTouchableArea();

    protected abstract void OnTouchDown(Touch data, bool isTouchDown);

    protected virtual void OnDrag(Touch data) { }

    protected override void OnCreated()
    {
        InitTouchableArea();
        InitEventSystem();
    }

    protected void InitEventSystem() => _touchableArea?.Object.Add<Ear>().Listener = this;

    /// <summary>Sits beside the picture, where the notices of its touches arrive.</summary>
    private sealed class Ear : Component, IPressed, IReleased, IDragged
    {
        public BaseInputSystem? Listener { get; set; }

        public void OnPressed(Touch touch) => Listener?.OnTouchDown(touch, true);
        public void OnReleased(Touch touch) => Listener?.OnTouchDown(touch, false);
        public void OnDragged(Touch touch) => Listener?.OnDrag(touch);
    }
}
