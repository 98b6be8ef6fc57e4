using System.Numerics;

namespace Zorpa;

/// <summary>Something in the town that opens the decoration editor when it is held.</summary>
public abstract class HeldActor : MyTownActor
{
    private const float PressTime = 0.7f;

    /// <summary>This finger has opened the editor already.</summary>
    private bool _isSelected;

    /// <summary>Where it stands.</summary>
    public SpotActor? Spot { get; protected set; }

    protected bool IsAwaited => TownGates.Current.Awaited == this;

    protected abstract bool CanBeHeld { get; }

    /// <summary>Where the gauge fills.</summary>
    protected abstract Vector3 HoldPosition { get; }

    protected override void OnPress(float pressedTime)
    {
        if (_isSelected || !CanBeHeld)
        {
            _touchInfo.Reset();
            return;
        }
        if (!UIManager.IsActivated<HomeObjectPressGauge>())
        {
            ShowGauge();
            OnHoldBegins();
        }
        if (UIManager.GetUI<HomeObjectPressGauge>() is not { } gauge) return;
        gauge.Value = pressedTime / PressTime;
        if (gauge.Value >= 1) Select();
    }

    protected override void OnTouchUp() => OnExit();

    protected override void OnExit()
    {
        _isSelected = false;
        UIManager.CloseUI<HomeObjectPressGauge>();
    }

    protected abstract void OnHoldBegins();

    /// <summary>Opens the editor for it.</summary>
    protected virtual void Select()
    {
        _isSelected = true;
        if (IsAwaited) TownGates.Current.Awaited = null;
        UIManager.CloseUI<HomeObjectPressGauge>();
        UIManager.PushState();
        UIManager.CloseAll();
    }

    /// <summary>Above what darkens the town.</summary>
    private void ShowGauge()
    {
        if (UIManager.ShowUI<HomeObjectPressGauge>() is not { } gauge) return;
        UIManager.PutUIToCanvas(UICanvasType.COVER, gauge.Object);
        gauge.Transform.Position = HoldPosition;
        gauge.Transform.SetLocalPositionZ(0);
    }
}
