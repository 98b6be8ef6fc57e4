namespace Zorpa.Tests;

/// <summary>What follows a stage, with a server that a test plays.</summary>
public abstract class StageEndTest : ServerTest
{
    protected StageEndTest()
    {
        Enter("AfterStage");
        StartPlatform();
        SampleStage.Choose();
        UIManager.PushState();
        Server.Cookie = "somebody";
    }

    /// <summary>What can be seen of a screen's part: its words, or its name.</summary>
    protected static string? Words(BaseUI screen, string part) =>
        screen.Object.FindNamed(part) is { IsActiveInTree: true } seen ? seen.Find<Text>()?.Value ?? "" : null;

    protected static void Click(BaseUI screen, string button) => screen.Object.FindNamed(button)!.Need<Button>().Click();
}
