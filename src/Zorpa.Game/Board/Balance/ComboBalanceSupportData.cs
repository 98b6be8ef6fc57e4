namespace Zorpa;

/// <summary>How likely new bubbles are to set up pops, and how many may.</summary>
public sealed class ComboBalanceSupportData
{
    /// <summary>Percent.</summary>
    [Authored] public int Per;

    [Authored] public int MaxCombo;
}
