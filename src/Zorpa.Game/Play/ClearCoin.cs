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

    /// <summary>Seconds of its flight.</summary>
    public float MoveTime { get; protected set; }

    /// <summary>Seconds until it starts.</summary>
    public float StartTime { get; protected set; }

    /// <summary>Hides it, a little beside its place.</summary>
    public void Initialize() { }

    public void Move() { }
}
