using PB.Enum;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>What follows a stage, with a server that a test plays.</summary>
public abstract class StageEndTest : ServerTest
{
    protected StageEndTest()
    {
        Enter("AfterStage");
        Localizator.PreInit();
        MasterData.Initialize();
        UIManager.OnLoadIntro();
        UIManager.PushState();
        AppDirector.Player = new Player { InGameCharacterId = "wenri_basic" };
        Server.Cookie = "somebody";
        Play(12);
    }

    protected static void Play(int no, PBStageType type = PBStageType.Main, GameMode mode = GameMode.MAIN, int difficulty = 0)
    {
        StageManager.SetStageInfo(no, type);
        StageManager.BalanceInfo = new PBGetStageBalanceResponse
        {
            StageBalance = new PBStageBalance { StageNo = no, StageType = type, GameMode = (int)mode, Difficulty = difficulty },
        };
    }

    /// <summary>What can be seen of a screen's part: its words, or its name.</summary>
    protected static string? Words(BaseUI screen, string part) =>
        screen.Object.FindNamed(part) is { IsActiveInTree: true } seen ? seen.Find<Text>()?.Value ?? "" : null;

    protected static void Click(BaseUI screen, string button) => screen.Object.FindNamed(button)!.Need<Button>().Click();
}
