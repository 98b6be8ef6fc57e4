namespace Zorpa;

/// <summary>What the game does while the gap between progress and turns lies above the one share and not above the other.</summary>
public sealed class InGameBalanceFactor
{
    [Authored] public int MinPer;
    [Authored] public int MaxPer;
    [Authored] public ComboBalanceSupportData ComboInfo = new();
    [Authored] public PatternBalanceSupportData PatternInfo = new();
}
