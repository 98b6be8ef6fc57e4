namespace Zorpa;

/// <summary>Tells whether a stage can no longer be won.</summary>
public class GameConditionComponent
{
    public virtual bool IsConditionSatisfied(params object[] values) => false;

    /// <summary>Less is left than the goal still asks for. A stage without that goal misses nothing.</summary>
    protected static bool IsOutOfReach(string goal, int left) =>
        Game.StageClear.GetChecker(goal) is { } checker && !checker.IsCleared() && left < checker.Goal - checker.Current;
}
