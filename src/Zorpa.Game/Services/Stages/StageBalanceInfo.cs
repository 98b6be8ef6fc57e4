namespace Zorpa;

/// <summary>A stage's numbers with its goals.</summary>
public sealed class StageBalanceInfo
{
    public StageBalance Balance = new();
    public List<StageGoal> StageGoalList = [];
    public int GachaStageMax;
    public int GachaStageCurrent;
}
