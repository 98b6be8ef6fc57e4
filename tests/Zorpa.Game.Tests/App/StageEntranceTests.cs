/*
 * Lets one server path fail while the stage scene loads, and checks the popup that tells the
 * player. The server then answers as usual, a tap on the popup's Ok button starts the next try,
 * and the test ends once the stage is there.
 */
using PB.Common;

namespace Zorpa.Tests;

/// <summary>The way into a stage, and what stands in it.</summary>
public sealed class StageEntranceTests : RealServerTest
{
    [Theory]
    [InlineData("/api/login", 500, "Something went wrong")]
    [InlineData("/api/content/check", 500, "Something went wrong")]
    [InlineData("/api/home/info", 500, "Something went wrong")]
    [InlineData("/api/stage/balance/MAIN/3", 500, "Something went wrong")]
    [InlineData("/api/game/gamestart/", 206, "out comes a new churro")]
    public void Whatever_fails_is_told_where_a_finger_reaches_it_and_tried_again(string path, int status, string message)
    {
        // The answer fails for this exact path, and other calls go through to Forward.
        Backend.Answer = call => call.Path == path ? new Answer(status, new PBValidationResponse { ErrorCode = 1012 }) : Forward(call);
        SceneManager.LoadOstrelScene();
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>().Exists()), "Nobody tells the player.");
        Assert.Contains(message, Host.Scenes.Find<ImagePopup>()!.Object.FindNamed("Description")!.Need<Text>().Value);

        // This comes before the tap, or the new try would fail like the first.
        Backend.Answer = Forward;
        Host.Tap(Host.Scenes.Find<ImagePopup>()!.Object.FindNamed("Ok")!);
        Assert.True(Host.StepUntil(() => SceneManager.IsIngameScene), "The stage doesn't come.");
    }
}
