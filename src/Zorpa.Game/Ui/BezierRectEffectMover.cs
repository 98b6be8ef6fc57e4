namespace Zorpa;

/// <summary>Flies an effect along a curve and hides it.</summary>
[Later("the flight")]
public class BezierRectEffectMover : Component
{
    [Authored] protected float _curveOffset;
    [Authored] protected float _curvePoint;
    [Authored] protected Ease _easeType;
    [Authored] protected float _moveTime;
    [Authored] protected float _totalTime;
}
