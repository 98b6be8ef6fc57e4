namespace Zorpa;

/// <summary>The root of the town, through which all of it finds each other. Outside of the town everything is null.</summary>
public sealed partial class Home : SingletonSceneObject<Home>
{
    private HomeCamera? _camera;
    private HomeTownManager? _townManager;
    private HomeCharacterManager? _characters;
    private HomeTutorialManager? _tutorial;
    private SuddenlyTutorialManager? _suddenlyTutorial;
    private bool _isStarted;

    private static Beginning Shared => Host.Current.Service<Beginning>();

    public static HomeCamera? Camera => Current?._camera;
    public static HomeTownManager? Town => Current?._townManager;
    public static HomeCharacterManager? Characters => Current?._characters;
    public static HomeTutorialManager? Tutorial => Current?._tutorial;
    public static SuddenlyTutorialManager? SuddenlyTutorial => Current?._suddenlyTutorial;

    /// <summary>
    /// Off while something takes the whole town's time: it doesn't hear of touches then. Switched on, it may still be off for
    /// others, who hold <see cref="TownGates"/>.
    /// </summary>
    public static bool EnableGlobalAction
    {
        get => TownGates.Current.IsOpen;
        set => TownGates.Current.IsShutByHand = !value;
    }

    public static bool IsBusy => IsBusyExceptCamera || Camera is { IsBusy: true };

    public static bool IsBusyExceptCamera => Town is { IsBusy: true } || RewardStorage.IsBusy;

    private static Home? Current => HasInstance() ? Instance : null;

    /// <summary>Everything is known of the player. Of later news only a new day is told here: a town begins once.</summary>
    public void StartHome()
    {
        StartDay();
        if (_isStarted) return;
        _isStarted = true;
        AppDirector.WaitUntilLoadMasterData(() =>
        {
            Build();
            SoundManager.PlayHomeBgm();
            if (SceneManager.IsOpenedUIByLoading)
            {
                UIManager.OnLoadHome();
                SceneManager.CompleteScenePrepare();
            }
            else HomeToDo.Start(isSpotCinematic: true);
        });
    }

    /// <summary>The town and who lives there. Nobody has come home yet.</summary>
    internal void Build()
    {
        LoadTutorial();
        _townManager!.Init();
        _characters!.OnInit();
    }

    protected override void OnCreated()
    {
        Host.Display.FrameRate = Clock.StepsPerSecond;
        _camera = Object.Get<HomeCamera>();
        _townManager = Util.GetSingletoneComponent<HomeTownManager>();
        _characters = Util.GetSingletoneComponent<HomeCharacterManager>();
        CharacterManager.ClearPool();
        AppDirector.LoadMasterData(null);
        AskServer();
        if (Shared.HasPassed) return;
        Shared.HasPassed = true;
        QuentaSKARN.Trigger(QuentaSKARN.Placement.Start);
        Host.Display.StaysAwake = false;
    }

    /// <summary>What there is to see, then how the player stands; with that answer the town begins.</summary>
    private void AskServer() => EventManager.Check(() =>
    {
        if (!this.Exists()) return;
        EventManager.InitializeGavriOvenEvent();
        EventManager.UpdateUserContents(AskAgain);
        UserAchievement.CheckDumpData();
    }, AskAgain);

    /// <summary>Without an answer there is no town, and its cover stays.</summary>
    private void AskAgain()
    {
        if (this.Exists())
            Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.TryAgain(PBExtension.UnknownError), AskServer, AppDirector.GotoLogin);
    }

    private void LoadTutorial()
    {
        _tutorial = Util.GetSingletoneComponent<HomeTutorialManager>();
        _suddenlyTutorial = Util.GetSingletoneComponent<SuddenlyTutorialManager>();
        _tutorial.SetNextTutorial();
    }

    private sealed class Beginning
    {
        /// <summary>The player has been at home since the program began.</summary>
        public bool HasPassed { get; set; }
    }
}
