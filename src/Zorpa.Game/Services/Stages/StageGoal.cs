namespace Zorpa;

/// <summary>What a stage asks for, and how many.</summary>
public sealed class StageGoal
{
    public string GoalType = "";
    public int GoalCount;

    public StageGoal() { }

    public StageGoal(string goalType, int goalCount) => (GoalType, GoalCount) = (goalType, goalCount);

    public StageGoal(StageGoal other) : this(other.GoalType, other.GoalCount) { }
}
