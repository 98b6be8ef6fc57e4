namespace Zorpa;

/// <summary>How fast bubbles flow.</summary>
public sealed class BubbleMoveEnvironment
{
    /// <summary>A share of the greatest speed over the first second of a way.</summary>
    [Authored] public Curve MoveCurve = new((0, 1));

    /// <summary>World units a step.</summary>
    [Authored] public float MaxMoveSpeed = 0.1f;
}
