using PB.Common;

namespace Zorpa.Tests;

/// <summary>The way into a stage, and what stands in it.</summary>
public sealed class StageEntranceTests : RealServerTest
{
    [Theory]
    [InlineData("/api/login", "#warning_UnknownError")]
    [InlineData("/api/content/check", "#warning_UnknownError")]
    [InlineData("/api/home/info", "#warning_UnknownError")]
    [InlineData("/api/stage/balance/MAIN/3", "#warning_UnknownError")]
    [InlineData("/api/game/gamestart/", "#tip_churros_desc")]
    public void Whatever_fails_is_told_where_a_finger_reaches_it_and_tried_again(string path, string message)
    {
        Backend.Answer = call => call.Path != path ? Forward(call)
            : message == "#tip_churros_desc" ? new Answer(206, new PBValidationResponse { ErrorCode = 1012 })
            : new Answer(500);
        SceneManager.LoadOstrelScene();
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>().Exists()), "Nobody tells the player.");
        Host.Step(60);
        Assert.Equal(Localizator.ToLocalString(message), Host.Scenes.Find<ImagePopup>()!.Object.FindNamed("Description")!.Need<Text>().Value);

        Backend.Answer = Forward;
        Host.Tap(Host.Scenes.Find<ImagePopup>()!.Object.FindNamed("Ok")!);
        Assert.True(Host.StepUntil(() => SceneManager.IsIngameScene), "The stage doesn't come.");
    }
}
