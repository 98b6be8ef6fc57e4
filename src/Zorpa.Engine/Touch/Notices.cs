namespace Zorpa.Engine;

// A component hears of touches by implementing these. A notice goes to the object that was touched or, when none
// of its components wants that kind, to the nearest one above that does: a press on a label reaches its button.

public interface IPressed
{
    void OnPressed(Touch touch);
}

/// <summary>Told every step while the finger that pressed here is held, also outside.</summary>
public interface IDragged
{
    void OnDragged(Touch touch);
}

/// <summary>The finger that pressed here went up; <see cref="Touch.IsInside"/> tells whether it still was here.</summary>
public interface IReleased
{
    void OnReleased(Touch touch);
}

/// <summary>The finger that pressed here moved off, or another object took it over.</summary>
public interface ILeft
{
    void OnLeft(Touch touch);
}
