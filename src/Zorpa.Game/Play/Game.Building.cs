using PB.Enum;

namespace Zorpa;

// Who plays the stage: the parts that the scene brought, and new ones in the place of the others.
public partial class Game
{
    public static void LoadShooter(string shooterName)
    {
        var shooter = QuentaResources.Shooter(shooterName) ?? throw new InvalidOperationException(
            $"There is no shooter \"{shooterName}\", and nothing can be played without one; add it to content/templates/ingame/shooter.");
        Attach(shooter);
        shooter.Transform.LocalPosition = new(0, 0, -4);
        Shooter = shooter;
    }

    public static void AttachAllActorsToGameInstance()
    {
        Attach(Cycle);
        Attach(Grid);
        Attach(Pops);
        Attach(Stage);
        Attach(IngameItem);
        Attach(StageClear);
        Attach(BubbleFactory);
    }

    /// <summary>Chooses by the stage's mode who plays it.</summary>
    protected virtual void buildManager()
    {
        _mode = GetMode();
        _cycle = _mode switch
        {
            GameMode.TUTORIAL_COIN => Util.GetSingletoneComponent<TutorialCoinGameManager>(),
            GameMode.TUTORIAL_PLAY => Util.GetSingletoneComponent<TutorialPlayGameManager>(),
            _ => Util.GetSingletoneComponent<MainGameManager>(),
        };
        _stage = _mode switch
        {
            GameMode.PACKMAN => Util.GetSingletoneComponent<PackManStageManager>(),
            GameMode.BOSS => Util.GetSingletoneComponent<SnakeStageManager>(),
            _ => Util.GetSingletoneComponent<MainGameStageManager>(),
        };
        _pops = _mode == GameMode.TUTORIAL_COIN
            ? Util.GetSingletoneComponent<TutorialCoinGamePopManager>()
            : Util.GetSingletoneComponent<PopManager>();
        _stageClear = _mode switch
        {
            GameMode.TUTORIAL_COIN => Util.GetSingletoneComponent<TutorialCoinGameStageClearManager>(),
            GameMode.BOSS => Util.GetSingletoneComponent<BossStageClearManager>(),
            _ => Util.GetSingletoneComponent<StageClearManager>(),
        };
        _ingameItem = IsSkillEnable()
            ? Util.GetSingletoneComponent<IngameItemManager>()
            : Util.GetSingletoneComponent<TutorialIngameItemManager>();
        _grid = Util.GetSingletoneComponent<Cell.CellGrid>();
        if (_mode == GameMode.TUTORIAL_COIN) Host.Display.StaysAwake = true;

        LoadShooter(_mode is GameMode.TUTORIAL_COIN or GameMode.TUTORIAL_PLAY or GameMode.BOSS
            ? ShooterType.InfinityShooter
            : ShooterType.NormalShooter);
        _ui = Util.GetSingletoneComponent<GameUIManager>();
        LoadInGameCharacter();
        LoadTutorial();
        // It fills its pools when it is first asked for, and the first pop has no time for that.
        _ = EffectFactory.Instance;
        _bubbleFactory = Util.GetSingletoneComponent<BubbleFactory>();
        AttachAllActorsToGameInstance();

        SetBg(StageManager.GetStageType() == PBStageType.Extra ? "Solvane_IngameBg1" : "IngameBg1");
        TellAdjust(StageManager.GetStageType());
        Host.Clock.Scale = 1;
        StageManager.StartNew();
    }

    /// <summary>The player's visitor comes to the shooter.</summary>
    protected virtual void LoadInGameCharacter()
    {
        var body = CharacterManager.InstantiateIngameCharacter() ?? throw new InvalidOperationException(
            "Neither the player's character nor Wenri can be shown, and nobody else could shoot; look into content/templates/character.");
        body.InitInGame();
        Shooter.SetShooter(body);
        Character = body.Object.Need<InGameCharacter>();
        Character.OnInit();
    }

    protected void LoadTutorial()
    {
        InGameTutorial = Util.GetSingletoneComponent<InGameTutorialManager>();
        InGameTutorial.SetNextTutorial();
    }

    protected void SetBg(string backgroundName)
    {
        if (QuentaResources.InGameBg(backgroundName) is not { } background)
        {
            Debug.LogError($"There is no background \"{backgroundName}\"; add it to content/templates/ingamebg.");
            return;
        }
        background.SetParent(Object, keepWorld: false);
        background.Transform.LocalScale = System.Numerics.Vector3.One;
        background.Transform.LocalPosition = new(0, IngameCamera.GetPosOffset(withCamera: false), 0);
    }

    private static void Attach(Component part) => part.Object.SetParent(Instance.Object);

    /// <summary>The first stages are always the tutorials, whatever their balance says.</summary>
    private GameMode GetMode() => _copiedBalance switch
    {
        { StageType: PBStageType.Main, StageNo: 0 } => GameMode.TUTORIAL_PLAY,
        { StageType: PBStageType.Main, StageNo: 1 } => GameMode.TUTORIAL_COIN,
        _ => _mode,
    };

    private static void TellAdjust(PBStageType type)
    {
        var news = type switch
        {
            PBStageType.Limit => AdjustService.Events.EVENT_STAGE_LIMITED,
            PBStageType.Gostop => AdjustService.Events.EVENT_STAGE_GOSTOP,
            PBStageType.Extra => AdjustService.Events.EVENT_WORLD_CHALLENGE,
            _ => AdjustService.Events.EVENT_NONE,
        };
        if (news != AdjustService.Events.EVENT_NONE) AdjustService.SendEvent(news);
    }
}
