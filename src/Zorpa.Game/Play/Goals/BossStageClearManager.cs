namespace Zorpa;

/// <summary>The goal is to take a boss all its life, which a gauge in the bar above the board shows.</summary>
public class BossStageClearManager : StageClearManager
{
    protected override void RegisterMissionChecker()
    {
        if (PrepareTopBar() is not { } bar) return;
        foreach (var goal in StageManager.GetCombineRelatedGoals())
        {
            var gauge = bar.HpMissionChcker;
            gauge.SetClearType(goal.GoalType);
            gauge.Goal = goal.GoalCount;
            _checkerList.Add(gauge);
        }
        RegistCoinChecker();
    }
}
