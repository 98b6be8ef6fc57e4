/*
 * Asks, with the goals as they stand, whether a running stage should be given up. Each OnShow
 * empties the goal layouts, picks one by the number of goals and fills it from the running stage.
 * Going on closes the popup and calls InGamePause, while leaving passes GoMyTown to
 * StageManager.Giveup as its callback.
 */
using static Zorpa.LoadingManager;

namespace Zorpa;

/// <summary>Shows how close the player is, before the stage is left for good.</summary>
[Bundleable("Ingame_P_End")]
public class InGameEndPopup : BaseUI
{
    [Authored] private Button _townBtn = null!;
    [Authored] private Button _continueBtn = null!;

    /// <summary>For one, two and three goals.</summary>
    [Authored] private ContinueMissionHolder[] _missionHolders = [];

    private ContinueMissionHolder? _currentMissionHolder;

    public void OnClickPlay()
    {
        SoundManager.PlayButtonCancelDefault();
        UIManager.Close(this);
        UIManager.GetUI<InGamePause>()?.Continue();
    }

    public void OnClickFinish()
    {
        Host.Clock.Scale = 1;
        SoundManager.PlayButtonGlobalDefault();
        StageManager.Giveup(GoMyTown);
    }

    public void GoMyTown()
    {
        Game.Cycle.GoGiveUp();
        (_townBtn.IsInteractive, _continueBtn.IsInteractive) = (false, false);
        Host.Clock.Scale = 1;
        SceneManager.LoadHomeScene(LoadingFlag.DEFAULT);
    }

    protected override void OnInit()
    {
        _townBtn.Clicked += OnClickFinish;
        _continueBtn.Clicked += OnClickPlay;
    }

    protected override void OnShow()
    {
        // Views of an earlier showing would otherwise stay beside the new ones.
        foreach (var layout in _missionHolders)
        {
            layout.MissionRootHolder.IsActive = false;
            foreach (var place in layout.Missions) place.Object.DestroyChildren();
        }
        var goals = StageManager.GetCombineRelatedGoals();
        // The layouts must stand in order of their size: two goals take index 1.
        if (goals.Count is >= 1 and <= 3) _currentMissionHolder = _missionHolders[goals.Count - 1];
        if (_currentMissionHolder is null) return;
        _currentMissionHolder.MissionRootHolder.IsActive = true;
        for (var i = 0; i < goals.Count; i++)
        {
            // A goal type without a view leaves its place empty, and the goals after it keep
            // theirs.
            if (QuentaResources.Mission(goals[i].GoalType)?.Get<BaseClearChecker>() is not { } view) continue;
            _currentMissionHolder.Missions[i].SetChecker(view);
            // Renew needs the checker that SetChecker has just put in place; without one it
            // returns at once.
            _currentMissionHolder.Missions[i].Renew();
            view.UpdateCountImmediately();
        }
    }

    protected override void OnClose() => UIManager.RenewDimmed();
}
