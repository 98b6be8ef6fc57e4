namespace Zorpa.Engine;

/// <summary>
/// How a motion spends its time on the way. In starts gently, Out arrives gently, InOut does both.
/// Content writes the same names with a small letter: "outBack".
/// </summary>
public enum Ease
{
    Linear,

    /// <summary>Gentle at both ends; between several keys it flows through without stopping.</summary>
    Smooth,

    // Each shape as In, Out, InOut: the formulas count on it.
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,

    // Short names for the everyday ones.
    In = InQuad,
    Out = OutQuad,
    InOut = InOutQuad,
    Back = OutBack,
    Elastic = OutElastic,
    Bounce = OutBounce,
}
