using PB.Stage;

namespace Zorpa;

/// <summary>
/// The goals of a stage side by side, for every screen that shows them: <![CDATA[<use template="missions"/>]]>. It has a
/// layout for one, for two and for three of them.
/// </summary>
public sealed class MissionRow : Component
{
    [Authored] private MissionHolder[] _missionHolders = [];

    /// <summary>The layout that is seen.</summary>
    public MissionHolder Current { get; private set; } = null!;

    /// <summary>Makes room for so many goals, in place of whatever is shown.</summary>
    public void Choose(int goalCount)
    {
        foreach (var holder in _missionHolders)
        {
            holder.MissionRootHolder.IsActive = false;
            foreach (var place in holder.MissionHolders) place.Need<ContinueMission>().Clear();
        }
        Current = _missionHolders[Math.Clamp(goalCount, 1, _missionHolders.Length) - 1];
        Current.MissionRootHolder.IsActive = true;
    }

    /// <summary>Shows goals as they are at the beginning.</summary>
    public void ShowGoals(IReadOnlyList<PBStageGoal> goals)
    {
        Choose(goals.Count);
        foreach (var (place, goal) in Current.MissionHolders.Zip(goals))
        {
            var view = MissionFactory.Create(goal.GoalType);
            place.Need<ContinueMission>().SetChecker(view);
            view.Goal = goal.GoalCount;
            view.UpdateCountImmediately();
        }
    }

    /// <summary>Shows the goals of the running stage as they stand.</summary>
    public ContinueMissionHolder ShowProgress()
    {
        ShowGoals(StageManager.GetCombineRelatedGoals());
        var missions = Array.ConvertAll(Current.MissionHolders, place => place.Need<ContinueMission>());
        foreach (var mission in missions) mission.Renew();
        return new ContinueMissionHolder(Current.MissionRootHolder, missions);
    }
}
