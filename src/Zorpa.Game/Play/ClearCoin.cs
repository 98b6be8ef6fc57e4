namespace Zorpa;

/// <summary>A coin that flies to the counter after a stage is won.</summary>
[Later("the flight")]
public class ClearCoin : Component
{
    [Authored] protected float _startOffsetX;
    [Authored] protected float _startOffsetY;
    [Authored] protected float _startDelay;
    [Authored] protected float _curveOffsetMin;
    [Authored] protected float _curveOffsetMax;
    [Authored] protected float _curvePointMin;
    [Authored] protected float _curvePointMax;
    [Authored] protected float _moveTimeMin;
    [Authored] protected float _moveTimeMax;
    [Authored] protected Curve _scaleCurve = null!;
}
