namespace Zorpa;

public partial class Game
{
    private Shooter _Shooter = null!;
    private InGameCharacter _Character = null!;
    private Cell.CellGrid _Grid = null!;
    private MainGameManager _Cycle = null!;
    private MainGameStageManager _Stage = null!;
    private GameUIManager _UI = null!;
    private StageClearManager _StageClear = null!;
    private PopManager _Pops = null!;
    private BubbleFactory _BubbleFactory = null!;

    public static Shooter Shooter { get => Instance._Shooter; set => Instance._Shooter = value; }
    public static InGameCharacter Character { get => Instance._Character; set => Instance._Character = value; }
    public static Cell.CellGrid Grid { get => Instance._Grid; set => Instance._Grid = value; }
    public static MainGameManager Cycle { get => Instance._Cycle; set => Instance._Cycle = value; }
    public static MainGameStageManager Stage { get => Instance._Stage; set => Instance._Stage = value; }
    public static GameUIManager UI { get => Instance._UI; set => Instance._UI = value; }
    public static StageClearManager StageClear { get => Instance._StageClear; set => Instance._StageClear = value; }
    public static PopManager Pops { get => Instance._Pops; set => Instance._Pops = value; }
    public static BubbleFactory BubbleFactory { get => Instance._BubbleFactory; set => Instance._BubbleFactory = value; }

    /// <summary>Finds the parts that the scene brought, and makes the others.</summary>
    [Later("the parts of each mode, the shooter's and character's looks, the tutorial and the background")]
    protected virtual void buildManager()
    {
        _Cycle = Util.GetSingletoneComponent<MainGameManager>();
        _Stage = Util.GetSingletoneComponent<MainGameStageManager>();
        _Pops = Util.GetSingletoneComponent<PopManager>();
        _StageClear = Util.GetSingletoneComponent<StageClearManager>();
        _Grid = Util.GetSingletoneComponent<Cell.CellGrid>();
        _Shooter = Util.GetSingletoneComponent<Shooter>();
        _UI = Util.GetSingletoneComponent<GameUIManager>();
        _Character = Util.GetSingletoneComponent<InGameCharacter>();
        _BubbleFactory = Util.GetSingletoneComponent<BubbleFactory>();
        // It fills its pools when it is first asked for, and the first pop has no time for that.
        _ = EffectFactory.Instance;
    }
}
