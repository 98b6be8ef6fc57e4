namespace Zorpa;

/// <summary>Tells whether a stage can no longer be won.</summary>
public class GameConditionComponent
{
    /// <summary>The name of the goal that it watches.</summary>
    [Authored] private string _goal = "";

    /// <summary>What counts for the goal stays on the board, as a burning candle does.</summary>
    [Authored] private bool _isKept;

    public virtual bool IsConditionSatisfied(params object[] values) => false;

    /// <summary>Less is left than the goal still asks for. A stage without that goal misses nothing.</summary>
    protected bool IsOutOfReach(int left) =>
        Game.StageClear.GetChecker(_goal) is { } checker && !checker.IsCleared() && left < checker.Goal - (_isKept ? 0 : checker.Current);
}
