using Zorpa;

namespace PB.Stage;

public sealed partial class PBGetStageBalanceResponse : Message
{
    /// <summary>The goals as the player sees them: slimes of every shape are one goal, which comes last.</summary>
    public List<PBStageGoal> CombinedGoals()
    {
        const string slime = "Slime";
        var ofSlimes = StageGoalList.ToLookup(goal => goal.GoalType.Contains(slime, StringComparison.Ordinal));
        List<PBStageGoal> goals = [.. ofSlimes[false]];
        if (ofSlimes.Contains(true))
        {
            goals.Add(new PBStageGoal { GoalType = slime, GoalCount = (int)Math.Min(ofSlimes[true].Sum(goal => (long)goal.GoalCount), int.MaxValue) });
        }
        return goals;
    }
}
