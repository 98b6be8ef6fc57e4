namespace Zorpa;

/// <summary>The bar above the board: what the stage asks for, how far the next rainbow is, and the way to a pause.</summary>
[Bundleable("Ingame_UI_Top")]
public partial class InGameTopBg : BaseUI
{
    /// <summary>Seconds for which the board is dimmed while the goals are told.</summary>
    public const float MISSION_DIMMED_DELAY = 0.4f;

    [Authored] private SceneObject _missionRoot = null!;
    [Authored] private SceneObject _collectionRoot = null!;
    [Authored] private MissionRow _missionHolders = null!;
    [Authored] private SceneObject _hpRoot = null!;
    [Authored] private MissionHolder _hpMissionHolder = null!;
    [Authored] private SceneObject _modeHolder = null!;
    [Authored] private SceneObject _coinHolder = null!;
    [Authored] private SceneObject _tutorialCoinHolder = null!;
    [Authored] private SceneObject? _normalTopBg;
    [Authored] private SceneObject? _challengeTopBg;
    [Authored] private Button _pauseObj = null!;

    private MissionHolder? _currentMissionHolder;
    private GameMode _mode;

    public RainbowBombGauge? RainbowGauge { get; private set; }

    /// <summary>What the boss has left.</summary>
    [Authored("hpMissionChecker")] public PercentClearChecker HpMissionChcker { get; private set; } = null!;

    /// <summary>Makes room for so many goals, or for the boss.</summary>
    public void InitMission(int goalCount, GameMode mode)
    {
        _mode = mode;
        var isAtNight = StageManager.Kind.IsAtNight;
        _normalTopBg?.IsActive = !isAtNight;
        _challengeTopBg?.IsActive = isAtNight;
        _missionRoot.IsActive = true;
        if (PlayMode.Of(_mode).Goals == GoalForm.Life)
        {
            ShowBoss();
            AddModeIcon();
            return;
        }
        _hpRoot.IsActive = false;
        _collectionRoot.IsActive = true;
        _missionHolders.Choose(goalCount);
        _currentMissionHolder = _missionHolders.Current;
    }

    /// <summary>The form for a boss, without a stage.</summary>
    public void InitBossMissionPreview()
    {
        _mode = GameMode.BOSS;
        ShowBoss();
        if (_modeHolder.Children.Count == 0) AddModeIcon();
    }

    /// <summary>Where the view of a goal belongs, counted from 0. Stages have three at most; more would share the last place.</summary>
    public SceneObject GetMissionHolder(int number)
    {
        var places = _currentMissionHolder!.MissionHolders;
        return places[Math.Min(number, places.Length - 1)];
    }

    public SceneObject GetCoinHolder() => _coinHolder;

    public SceneObject GetTutorialCoinHolder() => _tutorialCoinHolder;

    /// <summary>The coins of the bonus take the place of the goals.</summary>
    public void CloseMissions()
    {
        _missionRoot.IsActive = false;
        _hpRoot.IsActive = false;
    }

    public void HidePause() => _pauseObj.Object.IsActive = false;

    protected override void OnInit()
    {
        RainbowGauge = Object.Find<RainbowBombGauge>(withInactive: true);
        _pauseObj.Clicked += OnClickPause;
    }

    private void ShowBoss()
    {
        _hpRoot.IsActive = true;
        _collectionRoot.IsActive = false;
        _currentMissionHolder = _hpMissionHolder;
    }

    private void AddModeIcon() => QuentaResources.ModeIcon(_mode)?.SetParent(_modeHolder, keepWorld: false);
}
