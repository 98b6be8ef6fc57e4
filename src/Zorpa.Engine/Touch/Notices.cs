using System.Numerics;

namespace Zorpa.Engine;

// A component hears of touches by implementing these. A notice goes to the object that was touched or, when none
// of its components wants that kind, to the nearest one above that does: a press on a label reaches its button.

/// <summary>What all notices of one finger have in common.</summary>
public interface ITouched;

public interface IPressed : ITouched
{
    void OnPressed(Touch touch);
}

/// <summary>Told every step while the finger that pressed here is held, also outside.</summary>
public interface IDragged : ITouched
{
    void OnDragged(Touch touch);
}

/// <summary>The finger that pressed here went up; <see cref="Touch.IsInside"/> tells whether it still was here.</summary>
public interface IReleased : ITouched
{
    void OnReleased(Touch touch);
}

/// <summary>
/// The finger that pressed here moved off. It also counts as gone when another object took it over or the app was
/// paused; then <see cref="Touch.Target"/> has changed already, and nothing more comes, not even a release.
/// </summary>
public interface ILeft : ITouched
{
    void OnLeft(Touch touch);
}

/// <summary>The finger that pressed here and moved off came back.</summary>
public interface IEntered : ILeft
{
    void OnEntered(Touch touch);
}

/// <summary>The wheel was turned or two fingers moved apart or together here. No press belongs to it.</summary>
public interface IPinched
{
    /// <param name="screen">The middle of the fingers, or the mouse, in screen points.</param>
    /// <param name="amount">Above 0 apart; 1 is a notch of the wheel, or fingers a tenth further apart.</param>
    void OnPinched(Vector2 screen, float amount);
}

/// <summary>Another shape began to overlap a shape of this very object.</summary>
public interface IOverlapped
{
    void OnOverlapped(TouchShape other);
}
