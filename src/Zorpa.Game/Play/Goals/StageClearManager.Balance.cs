namespace Zorpa;

// How far the goals are, and whether the game helps or hinders by that.
public partial class StageClearManager
{
    /// <summary>The share of all goals that is still wanted.</summary>
    public float GetMissionProgress()
    {
        var goal = _checkerList.Sum(checker => checker.Goal);
        if (goal == 0) return IsClear() ? 0 : 1;
        return 1 - (float)_checkerList.Sum(checker => checker.Current) / goal;
    }

    public int GetMissionRemainCount() => _checkerList.Sum(checker => checker.Goal - checker.Current);

    /// <summary>In percent of goals and balls.</summary>
    public int DiffBetweenMissionClearRateAndTurnConsumptionRate() =>
        (int)(100 * GetMissionProgress() - 100 * Game.Shooter.GetConsumeTurnPer());

    /// <summary>New bubbles should bring no more pops of their own in this turn.</summary>
    public bool IsComboBlocking()
    {
        var factor = Game.BalanceSupporter.GetComboBalanceFactor(DiffBetweenMissionClearRateAndTurnConsumptionRate());
        Game.Grid.SetEnableMaxComboCount(factor.MaxCombo);
        return Game.Pops.ComboCount >= factor.MaxCombo || factor.Per < RollPercent();
    }

    /// <summary>The next refill may bring a ready pattern.</summary>
    public bool IsPatternMakable() =>
        Game.BalanceSupporter.GetPatternBalanceFactor(DiffBetweenMissionClearRateAndTurnConsumptionRate()).Per < RollPercent();

    private static int RollPercent() => RandomHelper.Random(1, 101);
}
