using Zorpa;

namespace PB.Stage;

public sealed partial class PBGetStageBalanceResponse : Message
{
    /// <summary>The goals as the player sees them: slimes of every shape are one goal, which comes last.</summary>
    public List<PBStageGoal> CombinedGoals()
    {
        var ofSlimes = StageGoalList.ToLookup(goal => SlimeTypeHelper.IsSlimeGoal(goal.GoalType));
        List<PBStageGoal> goals = [.. ofSlimes[false]];
        if (ofSlimes.Contains(true))
        {
            goals.Add(new PBStageGoal { GoalType = SlimeTypeHelper.Goal, GoalCount = (int)Math.Min(ofSlimes[true].Sum(goal => (long)goal.GoalCount), int.MaxValue) });
        }
        return goals;
    }
}
