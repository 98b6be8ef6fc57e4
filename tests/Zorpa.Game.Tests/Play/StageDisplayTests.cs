/*
 * Checks what is on screen after a stage is won or lost. The base class's Enter puts up a small
 * board, and the tests then call the win or lose handlers directly instead of playing shots. A
 * scripted answer decides how long the win waits for its result, and stepping the host lets game
 * time pass.
 */
using PB.Enum;
using PB.Event;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>Which screens a stage ends with.</summary>
public sealed class StageDisplayTests : StageScreenTest
{
    [Fact]
    public void A_win_is_cheered_and_its_result_comes_with_the_answer()
    {
        Enter();
        // With null for an answer the clear cycle keeps running, so StageClear stays up until a
        // 200 comes at the end of the test.
        Backend.Answer = _ => null;
        StageManager.WinCurrent();
        Game.UI.OnGameWin();
        Assert.True(UIManager.IsActivated<StageClear>());

        Game.Cycle.RegistClearActor(Game.UI);
        var bonus = Util.Run(Game.Cycle.DoClearCycle())!;
        Wait(1);
        Assert.Equal((true, true, false), (bonus.IsRunning, UIManager.IsActivated<StageClear>(), UIManager.IsActivated<StageClearPopup>()));

        Backend.Answer = _ => new Answer(200, new PBGameEndResponse());
        Assert.True(Host.StepUntil(() => !bonus.IsRunning, 5 * Clock.StepsPerSecond));
        Assert.Equal((false, true), (UIManager.IsActivated<StageClear>(), UIManager.IsActivated<StageClearPopup>()));
    }

    [Fact]
    public void A_loss_leads_to_another_try()
    {
        Enter();
        UIManager.ShowUI<HomeTopBar>();
        Game.UI.OnGameLose();
        Assert.False(UIManager.IsActivated<HomeTopBar>());
        // The popup must open between 1.9 and 2.4 seconds after the loss, since another 0.5
        // follows below.
        Wait(1.9f);
        Assert.False(UIManager.IsActivated<HomeEntryPopup>());
        Assert.All(Game.Grid.AllBubbles, friend => Assert.EndsWith("/sad", friend.Object.Get<Image>()!.Sprite!.Name));
        Wait(0.5f);
        Assert.True(UIManager.IsActivated<HomeEntryPopup>());
    }

    [Fact]
    public void A_loss_on_the_ladder_ends_the_climb()
    {
        // The number 4 is the key under which ClearState holds the failure afterwards.
        GoStopInformation.CurrentGoStopEvent = new PBGostopEventMaster { EventMaster = new PBEventMaster { EventNo = 4 } };
        Enter(1, PBStageType.Gostop);
        Game.UI.OnGameLose();
        Assert.True(Host.StepUntil(() => SceneManager.IsHomeScene, 10 * Clock.StepsPerSecond));
        Assert.Equal((GoStopStageState.FAIL, true), (GoStopInformation.ClearState[4], SceneManager.IsOpenedUIByLoading));
    }
}
