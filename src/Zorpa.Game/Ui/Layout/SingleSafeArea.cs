namespace Zorpa;

/// <summary>A part of a screen that keeps clear of notches while the screen itself covers everything.</summary>
public sealed class SingleSafeArea : Component
{
    public void SetSafeArea() => Object.Area.FitToSafeArea();
}
