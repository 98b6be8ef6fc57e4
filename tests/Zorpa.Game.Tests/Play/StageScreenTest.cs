/*
 * Prepares a host, a scripted server and a signed-in player in the game scene, so that a test can
 * begin with a board at once. The constructor does what all tests share; Enter then sets the
 * stage, its balance and goal, the screens and the board, and has to come before anything that
 * needs a stage.
 */
using PB.Enum;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>A small board in the stage's scene, with its screens and a server that a test plays.</summary>
public abstract class StageScreenTest : BoardTest
{
    private protected StageScreenTest() : this(new ScriptedServer()) { }

    /// <summary>
    /// The server has to exist before the base constructor runs, because its address goes into the
    /// host's settings.
    /// </summary>
    private StageScreenTest(ScriptedServer backend) : base(new HostSettings
    {
        Assemblies = [typeof(Game).Assembly],
        Server = Task.FromResult(backend.Address),
    })
    {
        Backend = backend;
        Server.Cookie = "somebody";
        Localizator.PreInit();
        AppDirector.Player = new Player { InGameCharacterId = "wenri_basic" };
        Enter(Scene.GAME_SCENE);
    }

    private protected ScriptedServer Backend { get; }

    public override void Dispose()
    {
        // The host goes first, so its server is still there while it shuts down.
        base.Dispose();
        Backend.Dispose();
    }

    /// <summary>Five cells, the bar above them, and the first turn. The stage explains nothing new.</summary>
    protected void Enter(int stage = 12, PBStageType type = PBStageType.Main)
    {
        StageManager.SetStageInfo(stage, type);
        (Balance.StageNo, Balance.StageType) = (stage, type);
        StageManager.BalanceInfo = new PBGetStageBalanceResponse
        {
            StageBalance = Balance,
            StageGoalList = { new PBStageGoal { GoalType = "Leaf", GoalCount = 9 } },
        };
        UIManager.OnLoadInGame();
        Board("""
            a   b
              c
            d   e
            """);
        Game.Cycle.AddActor(Game.UI);
    }

    /// <summary>
    /// Rounds to whole steps, as a plain cast would lose one when the product falls just below a
    /// whole number.
    /// </summary>
    protected void Wait(float seconds) => Host.Step((int)MathF.Round(seconds * Clock.StepsPerSecond));

    protected static void Click<T>(string button) where T : BaseUI =>
        UIManager.GetUI<T>()!.Object.FindNamed(button)!.Need<Button>().Click();
}
