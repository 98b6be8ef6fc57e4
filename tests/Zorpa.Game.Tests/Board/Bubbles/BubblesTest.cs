using PB.Stage;

namespace Zorpa.Tests;

/// <summary>A stage with full pools and no board.</summary>
public abstract class BubblesTest : GameTest
{
    protected BubblesTest()
    {
        MasterData.Initialize();
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = new PBStageBalance { BallCount = 30 } };
        _ = new SceneObject("Game").Add<BoardGame>();
        Game.StageClear = Goals = new SceneObject("Goals").Add<GoalLog>();
        Open(colours: 5);
    }

    protected GoalLog Goals { get; }

    protected static BubbleFactory Factory => Game.BubbleFactory;

    /// <summary>With pools of its own.</summary>
    protected static void Open(int colours)
    {
        Game.BubbleFactory = new SceneObject("Bubbles").Add<BubbleFactory>();
        BubbleFactory.UnloadInstance();
        Game.Stage.StageBubbleTypeCount = colours;
        Factory.BuildPool();
    }

    /// <summary>What was reported for the stage's goals, and after how many seconds it is to be shown.</summary>
    protected sealed class GoalLog : StageClearManager
    {
        public List<(string Name, float Delay)> Reports { get; } = [];

        public override void UpdateMission(string name, MissionTrailColor color, SceneObject startPoint, float delay) =>
            Reports.Add((name, delay));
    }
}
