using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>
/// What each <see cref="GameMode"/> means: who plays the stage, and what the player sees and hears of it. Where a mode says
/// nothing, it is like the ordinary one.
/// </summary>
public sealed record PlayMode
{
    private static readonly Dictionary<GameMode, PlayMode> Modes = new()
    {
        [GameMode.MAIN] = new(),
        [GameMode.PACKMAN] = new()
        {
            Stage = Util.GetSingletoneComponent<PackManStageManager>,
            Music = "bgm_ingame_boss_02",
            Announcement = InGameMissionUI.MESSAGE_KEY_PACKMAN,
            IsSpecial = true,
            LeadsOn = false,
        },
        [GameMode.TUTORIAL_COIN] = new()
        {
            Cycle = Util.GetSingletoneComponent<TutorialCoinGameManager>,
            Pops = Util.GetSingletoneComponent<TutorialCoinGamePopManager>,
            StageClear = Util.GetSingletoneComponent<TutorialCoinGameStageClearManager>,
            Items = Util.GetSingletoneComponent<TutorialIngameItemManager>,
            Shooter = ShooterType.InfinityShooter,
            IsTutorial = true,
            StaysAwake = true,
            Music = "bgm_ingame_tutorial",
            Goals = GoalForm.Coins,
            Announcement = InGameMissionUI.MESSAGE_KEY_TUTORIAL_COIN,
        },
        [GameMode.BOSS] = new()
        {
            Stage = Util.GetSingletoneComponent<SnakeStageManager>,
            StageClear = Util.GetSingletoneComponent<BossStageClearManager>,
            Shooter = ShooterType.InfinityShooter,
            Music = "bgm_in_fnboss",
            Goals = GoalForm.Life,
            Announcement = InGameMissionUI.MESSAGE_KEY_BOSS,
            IsSpecial = true,
            LeadsOn = false,
        },
        [GameMode.TUTORIAL_PLAY] = new()
        {
            Cycle = Util.GetSingletoneComponent<TutorialPlayGameManager>,
            Items = Util.GetSingletoneComponent<TutorialIngameItemManager>,
            Shooter = ShooterType.InfinityShooter,
            IsTutorial = true,
            Music = "bgm_ingame_tutorial",
        },
        [GameMode.BINGO] = new()
        {
            Pops = Util.GetSingletoneComponent<BingoPopManager>,
            Grid = Util.GetSingletoneComponent<Cell.BingoCellGrid>,
            IsSpecial = true,
        },
    };

    /// <summary>Of the stage that the server described last.</summary>
    public static PlayMode Current => Of(ModeOf(StageManager.BalanceInfo?.StageBalance));

    public Func<MainGameManager> Cycle { get; init; } = Util.GetSingletoneComponent<MainGameManager>;
    public Func<MainGameStageManager> Stage { get; init; } = Util.GetSingletoneComponent<MainGameStageManager>;
    public Func<PopManager> Pops { get; init; } = Util.GetSingletoneComponent<PopManager>;
    public Func<StageClearManager> StageClear { get; init; } = Util.GetSingletoneComponent<StageClearManager>;
    public Func<IngameItemManager> Items { get; init; } = Util.GetSingletoneComponent<IngameItemManager>;
    public Func<Cell.CellGrid> Grid { get; init; } = Util.GetSingletoneComponent<Cell.CellGrid>;
    public Func<GameUIManager> UI { get; init; } = Util.GetSingletoneComponent<GameUIManager>;
    public Func<BubbleFactory> Bubbles { get; init; } = Util.GetSingletoneComponent<BubbleFactory>;

    /// <summary>A <see cref="ShooterType"/>.</summary>
    public string Shooter { get; init; } = ShooterType.NormalShooter;

    /// <summary>Who is still learning to play has no skills, and wins without a bonus and a result.</summary>
    public bool IsTutorial { get; init; }

    /// <summary>The screen stays on, even if nobody touches it.</summary>
    public bool StaysAwake { get; init; }

    public string Music { get; init; } = "bgm_in_nm";
    public GoalForm Goals { get; init; }

    /// <summary>The key of what is said when the stage begins. Null when its goals say it all.</summary>
    public string? Announcement { get; init; }

    /// <summary>It has other rules, and an icon that says so before the stage.</summary>
    public bool IsSpecial { get; init; }

    /// <summary>The result has a way to the next stage; after a special one the player goes home.</summary>
    public bool LeadsOn { get; init; } = true;

    public static PlayMode Of(GameMode mode) => Modes.GetValueOrDefault(mode) ?? Modes[GameMode.MAIN];

    /// <summary>The first stages are always the tutorials, whatever their balance says.</summary>
    public static GameMode ModeOf(PBStageBalance? stage) => stage switch
    {
        null => GameMode.MAIN,
        { StageType: PBStageType.Main, StageNo: 0 } => GameMode.TUTORIAL_PLAY,
        { StageType: PBStageType.Main, StageNo: 1 } => GameMode.TUTORIAL_COIN,
        _ => (GameMode)stage.GameMode,
    };
}
