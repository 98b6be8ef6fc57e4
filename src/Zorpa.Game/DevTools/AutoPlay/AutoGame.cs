namespace Zorpa;

/// <summary>
/// A stage that nobody plays: the shooter and the visitor act by themselves, fast and without a sound. The scene is loaded
/// again for each game, and sends nothing to the server.
/// </summary>
public partial class AutoGame : Game
{
    private const string ResultFolder = "Assets/Test/ClearFactors/";

    [Authored] private string _characterId = "";
    [Authored] private Text? _counter;
    private int _shownCount = -1;

    public enum AutoMode
    {
        /// <summary>To learn from the games.</summary>
        Study,

        /// <summary>To count the balls that a win takes, of which there are more than enough.</summary>
        Statistic,

        /// <summary>To count wins, with the balls that the stage gives.</summary>
        Clear,
    }

    /// <summary>Which of the test stages is played. The scene forgets it, the run doesn't.</summary>
    public static int CurrentStudyStageIndex
    {
        get => Host.Current.Service<Progress>().Stage;
        set => Host.Current.Service<Progress>().Stage = value;
    }

    /// <summary>Games for each test stage.</summary>
    [Authored] public int RepeatNum { get; set; } = 1;

    [Authored] public float SpeedRate { get; set; } = 1;

    /// <summary>The visitor casts its skill as soon as it may.</summary>
    [Authored] public bool UseSkill { get; set; }

    protected override bool IsPlayedByPerson => false;

    /// <summary>In the study mode, the first test stage follows the last one.</summary>
    [Authored] public bool IsInfinityStudy { get; set; }

    /// <summary>Drawn stages, such as "main/3". Each names the folder of its results, too.</summary>
    [Authored] public List<string> TestStageIdList { get; set; } = [];

    [Authored] public AutoMode AutoGameMode { get; set; }

    [Authored] public float LearningRate { get; set; } = 0.5f;

    /// <summary>Where the files of the current test stage lie.</summary>
    public static string GetFilePath() => ResultFolder + ((AutoGame)Instance).GetCurrentStageName();

    /// <summary>Everything that games of a stage have taught, below the folder in which the program was started.</summary>
    public static Folder ResultsOf(string stage) => new(ResultFolder + stage);

    public static void GoToNextTestStage() => CurrentStudyStageIndex++;

    /// <summary>All test stages are through.</summary>
    public bool IsLastStudyStage() => CurrentStudyStageIndex == TestStageIdList.Count;

    public string GetCurrentStageName() => TestStageIdList[CurrentStudyStageIndex];

    protected override void OnCreated()
    {
        PrepareBalance();
        AppDirector.Player ??= new Player();
        if (CurrentStudyStageIndex >= TestStageIdList.Count) CurrentStudyStageIndex = 0;
        AppDirector.Player.InGameCharacterId = _characterId;
        LocalizationManager.Init();
        StageManager.ClearContinueCount();
        CharacterManager.ClearPool();
        UIManager.OnLoadAutoGame();

        ChooseStage();
        CopyBalance(StageManager.BalanceInfo);
        buildManager();
        StageManager.StartNew();
        // The player's own setting stays as it is.
        SoundManager.OffSfx();
        Host.Clock.Scale = SpeedRate;
    }

    protected override void OnUpdate()
    {
        if (!_counter.Exists() || _shownCount == AutoStatistic.RepeatCount) return;
        _shownCount = AutoStatistic.RepeatCount;
        _counter.Value = $"{_shownCount}/{RepeatNum}";
    }

    protected override void OnDestroyed()
    {
        Host.Clock.Scale = 1;
        if (Setting.IsSoundEnable) SoundManager.OnSfx();
        base.OnDestroyed();
    }

    /// <summary>A name of nothing drawn stands for whatever stage was chosen before.</summary>
    private void ChooseStage()
    {
        if (DrawnStage.Exists(GetCurrentStageName())) DrawnStage.Choose(GetCurrentStageName());
    }

    private sealed class Progress
    {
        public int Stage { get; set; }
    }
}
