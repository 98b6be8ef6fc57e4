namespace Zorpa;

/// <summary>How far the goals have come, and how hard it is to leave them.</summary>
public partial class ContinuePopup
{
    /// <summary>The next close asks once more.</summary>
    private const int CLOSE_DEPTH_FIRST = 0;

    /// <summary>The next close gives up.</summary>
    private const int CLOSE_DEPTH_LAST = 1;

    /// <summary>With fewer to go, or so much of the boss left, the goals are nearly met.</summary>
    private const int FewGoals = 3, FewPercent = 10;

    /// <summary>For one, two and three goals.</summary>
    [Authored] private List<ContinueMissionHolder> _missionHolders = [];

    private ContinueMissionHolder? _currentMissionHolder;
    private int _closeDepth;

    private void ShowGoals()
    {
        foreach (var holder in _missionHolders)
        {
            holder.MissionRootHolder.IsActive = false;
            foreach (var old in holder.MissionRootHolder.FindAll<BaseClearChecker>(withInactive: true)) old.Object.DestroyNow();
        }
        var goals = StageManager.GetCombineRelatedGoals();
        if (goals.Count >= 1 && goals.Count <= _missionHolders.Count) _currentMissionHolder = _missionHolders[goals.Count - 1];
        if (_currentMissionHolder is not { } current) return;
        current.MissionRootHolder.IsActive = true;
        foreach (var (goal, host) in goals.Zip(current.Missions))
        {
            if (QuentaResources.Mission(goal.GoalType)?.Get<BaseClearChecker>() is not { } view) continue;
            if (Game.HasInstance() && Game.StageClear.GetChecker(goal.GoalType) is { } live) (view.Goal, view.Current) = (live.Goal, live.Current);
            view.UpdateCountImmediately();
            (view as PercentClearChecker)?.UpdateGaugeImmediately();
            host.SetChecker(view);
        }
    }

    /// <summary>Who is close to the end is asked twice.</summary>
    private void SetCloseDepth()
    {
        if (IsBoss)
        {
            if (_currentMissionHolder?.Missions.FirstOrDefault()?.ClearChecker is PercentClearChecker boss)
                SetCloseDepth(boss.Goal == 0 || boss.Current * 100 / boss.Goal <= FewPercent);
            else _closeDepth = CLOSE_DEPTH_LAST;
            return;
        }
        var remaining = 0;
        foreach (var mission in _currentMissionHolder?.Missions ?? []) remaining += Math.Max(0, mission.ClearChecker?.GetRemainCount() ?? 0);
        SetCloseDepth(remaining < FewGoals);
    }

    private void SetCloseDepth(bool isNearlyMet)
    {
        _closeDepth = isNearlyMet ? CLOSE_DEPTH_FIRST : CLOSE_DEPTH_LAST;
        _descText.Value = Localizator.ToLocalString(isNearlyMet ? "#ui_ingame_continue_subtitle2" : "#ui_ingame_continue_subtitle1");
    }
}
