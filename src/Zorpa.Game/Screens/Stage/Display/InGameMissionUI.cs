/*
 * Fills a banner with the task of a stage and closes it after SHOW_TIME. OnShow hands the game's
 * mode to Announce, which clears what an earlier showing left, hides all parts and then turns on
 * those that fit the mode's form of goals: an icon for Life, a coin for Coins, a row of goals for
 * the rest. InitMission chooses the row for a number of goals and must run before
 * GetMissionHolder, which reads from the chosen row. An announcement text is set last.
 */
using System.Numerics;
using PB.Stage;

namespace Zorpa;

/// <summary>Tells what a stage asks for when it begins, and goes by itself.</summary>
[Bundleable("Ingame_UI_Mission")]
public partial class InGameMissionUI : BaseUI
{
    public const string MESSAGE_KEY_TUTORIAL_COIN = "#tutorial_basic_7";
    public const string MESSAGE_KEY_PACKMAN = "#ui_ingame_mission_dandelion";
    public const string MESSAGE_KEY_BOSS = "#ui_ingame_mission_dandelion_boss";

    /// <summary>Seconds.</summary>
    public const float SHOW_TIME = 3;

    /// <summary>Alone it may be larger than a goal.</summary>
    private const float CoinSize = 1.5f;

    [Authored] private MissionRow _missionHolders = null!;
    [Authored] private SceneObject _collectionRoot = null!;

    [Authored] private SceneObject _hpRoot = null!;
    [Authored] private SceneObject _hpModeHolder = null!;

    [Authored] private SceneObject _coinMissionTextHolder = null!;
    [Authored] private Text _coinMissionText = null!;

    [Authored] private SceneObject _starEventObj = null!;
    [Authored] private SceneObject _starMissionObj = null!;

    /// <summary>
    /// Both are made for one announcement and destroyed by ClearPrevViews before the next.
    /// </summary>
    private SceneObject? _coinGoalObj;
    private SceneObject? _modeIcon;

    public override void OnClickClose() => UIManager.Close(this);

    /// <summary>Makes room for so many goals below their header.</summary>
    public void InitMission(int goalCount)
    {
        // Hides the text as well, so SetMissionText has to come after this.
        SetActive(_coinMissionTextHolder, false);
        (_starEventObj.IsActive, _starMissionObj.IsActive) = (false, true);
        _missionHolders.Choose(goalCount);
    }

    /// <summary>
    /// Counted from 0 within the row chosen last; a number beyond that row throws.
    /// </summary>
    public SceneObject GetMissionHolder(int num) => _missionHolders.Current.MissionHolders[num];

    public void SetCollectionMission(IReadOnlyList<PBStageGoal> goals)
    {
        InitMission(goals.Count);
        _missionHolders.ShowGoals(goals);
        // Of what has to go, there may be more on the board than the stage says.
        foreach (var place in _missionHolders.Current.MissionHolders) place.Need<ContinueMission>().ClearChecker?.InitUI();
    }

    /// <summary>The coin game has no goals, only coins.</summary>
    public void SetCoinStageUI()
    {
        // One place for the single coin. This also turns the star mission on and the star event
        // off, which is why the two are swapped only afterwards.
        InitMission(1);
        _collectionRoot.IsActive = true;
        (_starEventObj.IsActive, _starMissionObj.IsActive) = (true, false);
        _coinGoalObj = QuentaResources.Mission("Coin_Collect");
        // Without the coin's view the place stays empty, but the rest of the banner is already
        // set.
        if (!_coinGoalObj.Exists()) return;
        // The parent comes first, because the position and scale below are relative to it.
        _coinGoalObj.SetParent(GetMissionHolder(0), keepWorld: false);
        _coinGoalObj.Transform.LocalPosition = Vector3.Zero;
        _coinGoalObj.Transform.LocalScale = Vector3.One * CoinSize;
        _coinGoalObj.Need<ClearCoinChecker>().OffCoinText();
    }

    public void SetMissionText(string text)
    {
        SetActive(_coinMissionTextHolder, true);
        _coinMissionText.Value = text;
    }

    public void ClearPrevViews()
    {
        _missionHolders.Choose(1);
        _coinGoalObj?.DestroyNow();
        _modeIcon?.DestroyNow();
    }

    protected override void OnShow()
    {
        SoundManager.PlaySfx("ingame_mission_popup");
        Announce(Game.GameMode);
        CloseAfter(SHOW_TIME);
    }

    private static void SetActive(SceneObject? thing, bool isActive) => thing?.IsActive = isActive;

    private void Announce(GameMode mode)
    {
        // Has to run before the switch, or a second announcement would add its icon or coin to the
        // old one.
        ClearPrevViews();
        (_collectionRoot.IsActive, _hpRoot.IsActive) = (false, false);
        SetActive(_coinMissionTextHolder, false);
        var meaning = PlayMode.Of(mode);
        switch (meaning.Goals)
        {
            case GoalForm.Life:
                _modeIcon = QuentaResources.ModeIcon(mode);
                // The icon may be missing; the root is shown all the same.
                _modeIcon?.SetParent(_hpModeHolder, keepWorld: false);
                _hpRoot.IsActive = true;
                break;
            case GoalForm.Coins: SetCoinStageUI(); break;
            default:
                _collectionRoot.IsActive = true;
                SetCollectionMission(StageManager.GetCombineRelatedGoals());
                break;
        }
        // After the switch, because InitMission hides the text holder in the goal and coin cases.
        if (meaning.Announcement is { } words) SetMissionText(Localizator.ToLocalString(words));
    }
}
