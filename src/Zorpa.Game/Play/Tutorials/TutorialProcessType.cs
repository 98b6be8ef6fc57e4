namespace Zorpa;

/// <summary>Which touch a step waits for.</summary>
public enum TutorialProcessType
{
    /// <summary>A cell of the board.</summary>
    PosTouch,
    /// <summary>What the step shows.</summary>
    ButtonClick,
    /// <summary>Anything.</summary>
    DimmedTouch,
    /// <summary>None: the step ends by itself.</summary>
    SubStep,
    /// <summary>The hole in the darkness. The touch ends the step, and nothing follows.</summary>
    MaskTouch,
}
