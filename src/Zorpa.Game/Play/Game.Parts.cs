/*
 * Holds the running stage's parts in instance fields and hands them out through static properties
 * that go through Instance, so callers need no reference to the game. buildManager fills most
 * fields while the scene is created, the shooter and character through these setters, and
 * LoadTutorial follows with the tutorial. Until its turn a part is null despite its type, so the
 * order of building decides which part may use which.
 */
namespace Zorpa;

public partial class Game
{
    private Shooter _shooter = null!;
    private InGameCharacter _character = null!;
    private Cell.CellGrid _grid = null!;
    private MainGameManager _cycle = null!;
    private MainGameStageManager _stage = null!;
    private GameUIManager _ui = null!;
    private StageClearManager _stageClear = null!;
    private PopManager _pops = null!;
    private IngameItemManager _ingameItem = null!;
    private BubbleFactory _bubbleFactory = null!;
    private InGameTutorialManager _inGameTutorial = null!;
    private readonly List<IActor> _preLoadedActorList = [];

    /// <summary>
    /// Code that may run outside a stage asks HasInstance first, as IsCapturableGame does.
    /// </summary>
    public static Shooter Shooter { get => Instance._shooter; set => Instance._shooter = value; }
    public static InGameCharacter Character { get => Instance._character; set => Instance._character = value; }
    public static Cell.CellGrid Grid { get => Instance._grid; set => Instance._grid = value; }
    public static MainGameManager Cycle { get => Instance._cycle; set => Instance._cycle = value; }
    public static MainGameStageManager Stage { get => Instance._stage; set => Instance._stage = value; }
    public static GameUIManager UI { get => Instance._ui; set => Instance._ui = value; }
    public static StageClearManager StageClear { get => Instance._stageClear; set => Instance._stageClear = value; }
    public static PopManager Pops { get => Instance._pops; set => Instance._pops = value; }
    public static IngameItemManager IngameItem { get => Instance._ingameItem; set => Instance._ingameItem = value; }
    public static BubbleFactory BubbleFactory { get => Instance._bubbleFactory; set => Instance._bubbleFactory = value; }
    public static InGameTutorialManager InGameTutorial { get => Instance._inGameTutorial; set => Instance._inGameTutorial = value; }

    /// <summary>A skill sees to it. Shots are free meanwhile, and no turns for what lies on the board.</summary>
    public static bool IsTimeStopped => Character.Exists() && Character.GetCurrentPhaseType() == SkillPhaseType.TimeStop;

    /// <summary>Actors that hear of each phase before all others. Only some kinds of games have any.</summary>
    public static List<IActor> PreLoadedActorList => Instance._preLoadedActorList;
}
