/*
 * Brings a signed-in player home in different states and checks what holds him up before the town
 * is his: a first stage, a warning, a wished-for stage or a web page. ComeHome sets the player's
 * progress and starts the switch, and the tests then step until IsAtHome or the state they expect.
 */
namespace Zorpa.Tests;

/// <summary>How players are welcomed when they come home.</summary>
public sealed class HomeToDoTests : RealServerTest
{
    public HomeToDoTests()
    {
        Localizator.PreInit();
        SignIn();
    }

    /// <summary>
    /// Stage 3 is the last that binds the player: the welcome stays busy and the intro button is
    /// shown. From stage 4 on the town is free.
    /// </summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void At_first_all_that_one_can_do_is_to_begin_a_stage(int nextStage, bool isFree)
    {
        ComeHome(nextStage);
        Assert.True(Host.StepUntil(() => IsAtHome));
        Assert.Equal((isFree, !isFree, !isFree), (Home.EnableGlobalAction, HomeToDo.IsBusy, UIManager.IsActivated<HomeIntroBtnStage>()));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_warning_keeps_the_player_until_it_is_read_and_is_said_once()
    {
        AppDirector.Player!.WarningMessage = "#notice_ban_temporary";
        ComeHome(nextStage: 4);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<BaseDialogue>().Exists()));
        Host.Step(60);
        Assert.False(IsAtHome);
        Host.Scenes.Find<BaseDialogue>()!.OnClickCancel();
        Assert.True(Host.StepUntil(() => IsAtHome));

        // Starts the welcome again: it is busy at first but gets home with nobody closing a
        // dialogue, so the warning did not come back.
        HomeToDo.Start(isSpotCinematic: false);
        Assert.True(HomeToDo.IsBusy);
        Assert.True(Host.StepUntil(() => IsAtHome));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_wishes_for_a_stage_goes_straight_there_or_stays_in_the_town(bool isRefused)
    {
        if (isRefused)
            Backend.Answer = call => call.Path.StartsWith("/api/game/gamestart", StringComparison.Ordinal)
                ? new Answer(206, new PB.Common.PBValidationResponse { ErrorCode = 1012 })
                : Forward(call);
        // The wish must be set before the way home begins, as it is what turns that way towards
        // the stage.
        Host.Service<StageWish>().Stage = Stage;
        HomeDataInitializer.ToHomeScene();
        if (isRefused) Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>().Exists()));
        // Without a refusal no popup is expected here, and the null check lets the same line serve
        // both rows.
        Host.Scenes.Find<ImagePopup>()?.OnClickOk();
        Assert.True(Host.StepUntil(() => isRefused ? IsAtHome : Shot.IsAwaited));
    }

    /// <summary>The town's own screens would close it, and what happens at home would go on behind it.</summary>
    [Fact]
    public void A_page_that_comes_before_the_town_is_seen_with_it()
    {
        QuentaSKARN.Init();
        Host.Step(10);
        ComeHome(nextStage: 4);
        Assert.True(Host.StepUntil(() => SceneManager.IsHomeScene));
        // Triggered when the home scene is in but its loading has not ended, so the page is there
        // before the town's own screens.
        QuentaSKARN.Trigger(QuentaSKARN.Placement.Terms);
        Assert.True(Host.StepUntil(() => SceneManager.State == SceneManager.SceneLoadingState.END));
        Wait(2);
        Assert.Equal((true, true), (UIManager.IsActivated<HomeWebViewPopup>(), HomeToDo.IsBusy));
        UIManager.CloseUI<HomeWebViewPopup>();
        Assert.True(Host.StepUntil(() => IsAtHome));
    }

    /// <summary>
    /// Keeps both numbers in step: 4 means that stage 3 is the highest reached and 4 comes next.
    /// The player must be signed in.
    /// </summary>
    private static void ComeHome(int nextStage)
    {
        (AppDirector.Player!.MaxStageNo, AppDirector.Player.NextMainStageNo) = (nextStage - 1, nextStage);
        SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
    }
}
