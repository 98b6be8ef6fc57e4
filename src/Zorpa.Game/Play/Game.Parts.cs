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

    public static void LoadShooter(string name)
    {
        var shooter = QuentaResources.Shooter(name) ?? throw new InvalidOperationException(
            $"There is no shooter \"{name}\", and nothing can be played without one; add it to content/templates/ingame/shooter.");
        shooter.Object.SetParent(Instance.Object);
        shooter.Transform.LocalPosition = new System.Numerics.Vector3(0, 0, -4);
        Shooter = shooter;
    }

    /// <summary>Finds the parts that the scene brought, and makes the others.</summary>
    [Later("the parts of each mode, the shooter's and character's looks, the tutorial and the background")]
    protected virtual void buildManager()
    {
        _cycle = Util.GetSingletoneComponent<MainGameManager>();
        _stage = Util.GetSingletoneComponent<MainGameStageManager>();
        _pops = Util.GetSingletoneComponent<PopManager>();
        _stageClear = Util.GetSingletoneComponent<StageClearManager>();
        _grid = Util.GetSingletoneComponent<Cell.CellGrid>();
        if (Host.Scenes.Find<Shooter>() is { } shooter) _shooter = shooter;
        else LoadShooter(ShooterType.NormalShooter);
        _ui = Util.GetSingletoneComponent<GameUIManager>();
        _character = Util.GetSingletoneComponent<InGameCharacter>();
        _ingameItem = Util.GetSingletoneComponent<IngameItemManager>();
        _inGameTutorial = Util.GetSingletoneComponent<InGameTutorialManager>();
        _bubbleFactory = Util.GetSingletoneComponent<BubbleFactory>();
        // It fills its pools when it is first asked for, and the first pop has no time for that.
        _ = EffectFactory.Instance;
    }
}
