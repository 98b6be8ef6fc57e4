using System.Numerics;

namespace Zorpa;

// A finger on an actor clicks, holds or drags it. Once it has left the actor, it drags the town.
public abstract partial class MyTownActor : IPressed, IDragged, IReleased, ILeft
{
    protected TouchInfo _touchInfo;

    /// <summary>Where the finger came down.</summary>
    public Vector3 TouchPosition => _touchInfo.TouchPosition;

    /// <summary>It comes along with the finger, which can't leave it.</summary>
    protected virtual bool IsCarried => false;

    public virtual void EnableTouch() => Object.Get<TouchShape>()?.IsEnabled = true;

    /// <summary>Fingers meet what lies behind it.</summary>
    public virtual void DisableTouch() => Object.Get<TouchShape>()?.IsEnabled = false;

    public void OnPressed(Touch touch)
    {
        _touchInfo = default;
        if (!AllActorsEnabled || !HomeTownManager.ValidTouchEvent(Id)) return;
        _touchInfo = TouchInfo.Down(touch.World);
        OnTouchDown();
    }

    public void OnDragged(Touch touch)
    {
        if (_touchInfo.IsPressing) Press();
        var delta = _touchInfo.DeltaTo(touch.World);
        if (AllActorsEnabled && delta is { } way)
        {
            OnDrag(way);
            if (_touchInfo.IsTouchExit) Home.Town?.AreaInteraction?.Drag(way);
        }
        _touchInfo.Follow(touch.World, delta);
    }

    /// <summary>While nobody may be touched, it ends as if the finger had slipped off.</summary>
    public void OnReleased(Touch touch)
    {
        try
        {
            if (!AllActorsEnabled)
            {
                OnExit();
                return;
            }
            OnTouchUp();
            if (_touchInfo.IsClick) OnClick();
            if (_touchInfo.IsTouchExit) Home.Town?.AreaInteraction?.Glide(_touchInfo.Pace);
        }
        finally
        {
            _touchInfo.Reset();
        }
    }

    public void OnLeft(Touch touch)
    {
        if (IsCarried && touch.Target == Object) return;
        _touchInfo.Exit();
        OnExit();
    }

    protected virtual void OnTouchDown() { }

    protected virtual void OnTouchUp() { }

    protected virtual void OnClick() => SoundManager.PlayButtonGlobalDefault();

    /// <summary>In every step, once it is too long for a click.</summary>
    /// <param name="pressedTime">Seconds since then.</param>
    protected virtual void OnPress(float pressedTime) { }

    protected virtual void OnDrag(Vector3 delta) { }

    protected virtual void OnExit() { }

    /// <summary>A second finger means something else than holding.</summary>
    private void Press()
    {
        if (Host.Touches.Held.Count > 1)
        {
            _touchInfo.EndPress();
            OnTouchUp();
        }
        else if (!_touchInfo.IsClick) OnPress(_touchInfo.PressTime);
    }
}
