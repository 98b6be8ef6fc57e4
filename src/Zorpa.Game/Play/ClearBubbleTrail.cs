namespace Zorpa;

/// <summary>Flies from the shooter to a cell or bubble after a stage is won.</summary>
[Later("the flight")]
public class ClearBubbleTrail : Component
{
    [Authored] protected float _curveOffsetMin;
    [Authored] protected float _curveOffsetMax;
    [Authored] protected float _curvePointMin;
    [Authored] protected float _curvePointMax;
}
