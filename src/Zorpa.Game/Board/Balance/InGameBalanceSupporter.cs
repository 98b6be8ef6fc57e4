namespace Zorpa;

/// <summary>Helps or hinders by how far the goals lag behind the turns.</summary>
public class InGameBalanceSupporter : Component
{
    /// <summary>The answer while all is blocked.</summary>
    [Authored] private InGameBalanceFactor _blockFactor = new();

    /// <summary>Nothing is helped.</summary>
    [Authored] public bool BlockAll { get; set; } = true;

    /// <summary>One for each band of the gap between progress and turns. The first that fits counts.</summary>
    [Authored] public List<InGameBalanceFactor> BalanceFactor = [];

    /// <summary>The answer when no band fits.</summary>
    [Authored] public InGameBalanceFactor DefaultBalanceFactor = new();

    /// <summary>By the percent of the goals that are reached less the percent of the turns that are used.</summary>
    public ComboBalanceSupportData GetComboBalanceFactor(int differenceRate) => FactorOf(differenceRate).ComboInfo;

    public PatternBalanceSupportData GetPatternBalanceFactor(int differenceRate) => FactorOf(differenceRate).PatternInfo;

    private InGameBalanceFactor FactorOf(int difference) => BlockAll
        ? _blockFactor
        : BalanceFactor.Find(factor => factor.MinPer < difference && difference <= factor.MaxPer) ?? DefaultBalanceFactor;
}
