namespace Zorpa;

/// <summary>How far the goals have come, and how hard it is to leave them.</summary>
public partial class ContinuePopup
{
    /// <summary>The next close asks once more.</summary>
    private const int CLOSE_DEPTH_FIRST = 0;

    /// <summary>The next close gives up.</summary>
    private const int CLOSE_DEPTH_LAST = 1;

    /// <summary>With fewer to go, or so much of a boss left, the goals are nearly met.</summary>
    private const int FewGoals = 3, FewPercent = 10;

    [Authored] private MissionRow _missions = null!;

    private ContinueMissionHolder _currentMissionHolder = null!;
    private int _closeDepth;

    /// <summary>More is at stake than the goals.</summary>
    protected virtual bool AlwaysAsksTwice => false;

    /// <summary>Who is close to the end is asked twice.</summary>
    private void SetCloseDepth()
    {
        if (!IsBoss) SetCloseDepth(_currentMissionHolder.RemainCount < FewGoals);
        else if (_currentMissionHolder.Missions is [{ ClearChecker: PercentClearChecker boss }, ..])
            SetCloseDepth(boss.Goal == 0 || boss.Current * 100 / boss.Goal <= FewPercent);
        else _closeDepth = CLOSE_DEPTH_LAST;
        if (AlwaysAsksTwice) _closeDepth = CLOSE_DEPTH_FIRST;
    }

    private void SetCloseDepth(bool isNearlyMet)
    {
        _closeDepth = isNearlyMet ? CLOSE_DEPTH_FIRST : CLOSE_DEPTH_LAST;
        _descText.Value = Localizator.ToLocalString(isNearlyMet ? "#ui_ingame_continue_subtitle2" : "#ui_ingame_continue_subtitle1");
    }
}
