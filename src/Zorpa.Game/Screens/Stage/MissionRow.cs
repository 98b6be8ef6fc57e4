namespace Zorpa;

/// <summary>
/// The goals of a stage side by side, for every screen that shows them: <![CDATA[<use template="missions"/>]]>. It has a
/// layout for one, for two and for three of them.
/// </summary>
public sealed class MissionRow : Component
{
    [Authored] private MissionHolder[] _missionHolders = [];

    /// <summary>The goals as the stage asks for them.</summary>
    public MissionHolder ShowGoals()
    {
        var goals = StageManager.GetCombineRelatedGoals();
        var holder = Choose(goals.Count);
        foreach (var (place, goal) in holder.MissionHolders.Zip(goals))
        {
            var view = MissionFactory.Create(goal.GoalType);
            place.Need<ContinueMission>().SetChecker(view);
            view.Goal = goal.GoalCount;
            view.UpdateCountImmediately();
        }
        return holder;
    }

    /// <summary>The goals as far as the running stage has come with them.</summary>
    public ContinueMissionHolder ShowProgress()
    {
        var shown = ShowGoals();
        var holder = new ContinueMissionHolder
        {
            MissionRootHolder = shown.MissionRootHolder,
            Missions = Array.ConvertAll(shown.MissionHolders, place => place.Need<ContinueMission>()),
        };
        holder.Renew();
        return holder;
    }

    /// <summary>Makes room for so many goals, in place of whatever is shown.</summary>
    public MissionHolder Choose(int goalCount)
    {
        foreach (var holder in _missionHolders)
        {
            holder.MissionRootHolder.IsActive = false;
            foreach (var place in holder.MissionHolders) place.Need<ContinueMission>().Clear();
        }
        var chosen = _missionHolders[Math.Clamp(goalCount, 1, _missionHolders.Length) - 1];
        chosen.MissionRootHolder.IsActive = true;
        return chosen;
    }
}
