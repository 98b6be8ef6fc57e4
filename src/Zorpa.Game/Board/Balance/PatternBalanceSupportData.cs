namespace Zorpa;

/// <summary>How likely new bubbles are to bring a ready pattern.</summary>
public sealed class PatternBalanceSupportData
{
    /// <summary>Percent.</summary>
    [Authored] public int Per;
}
