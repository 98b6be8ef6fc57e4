/*
 * Opens the pause window by button, by the back key's check and by the app's own pause, and checks
 * what stands still and where each way out leads. The tests read shared state: the clock's scale,
 * the game cycle and the windows that UIManager shows. AssertGoesOn checks that these are back in
 * play. Each test opens the stage with Enter, or the first with OnLoadInGame and a board, before
 * it touches a window. Tests that leave the stage step on until the home scene is there, and some
 * also look at the calls that reached the Backend.
 */
using System.Numerics;
using Google.Protobuf.WellKnownTypes;
using PB.Common;
using PB.Enum;
using PB.Event;
using PB.Stage;

namespace Zorpa.Tests;

public sealed class PauseTests : StageScreenTest
{
    [Fact]
    public void A_pause_freezes_a_wave_until_the_player_goes_on()
    {
        // A stage that explains nothing.
        Balance.StageNo = 12;
        UIManager.OnLoadInGame();
        Board("""
            v   v
              v
            o   o
              o
            o   o
              o
            o   o
            """);
        // The arranging is started only once the grid is changing, and 0.2 seconds later the pause
        // catches the bubbles in motion.
        Assert.True(Host.StepUntil(Game.Grid.IsUnderChanging));
        var wave = Util.Run(Game.Cycle.DoPopArrange())!;
        Wait(0.2f);

        Click<InGameTopBg>("Pause");
        var places = Places();
        Wait(3);
        Assert.Equal(places, Places());
        // The wave must be held, not ended: it still counts as running although no bubble has
        // moved for three seconds.
        Assert.True(UIManager.IsActivated<InGamePause>() && wave.IsRunning);

        Click<InGamePause>("Continue");
        Assert.True(Host.StepUntil(() => !wave.IsRunning, 5 * Clock.StepsPerSecond));
        Assert.NotEqual(places, Places());
        AssertGoesOn();
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("a skill acts", false)]
    [InlineData("the balls ran out", false)]
    [InlineData("something is for sale", false)]
    public void The_back_key_pauses_only_when_the_player_may(string what, bool isPausing)
    {
        Enter();
        // The empty row matches no case, so it shows that a stage just entered can be paused; each
        // other row adds one hindrance.
        switch (what)
        {
            case "a skill acts": Game.Cycle.ChangeCycleType(CYCLE_TYPE.SKILL); break;
            case "the balls ran out": Game.Cycle.GoContinue(); break;
            case "something is for sale": UIManager.ShowUI<HomeTopBar>(); break;
        }
        UIManager.GetUI<InGameTopBg>()!.CheckShowPause();
        Assert.Equal(isPausing, UIManager.IsActivated<InGamePause>());
    }

    [Fact]
    public void The_button_pauses_while_something_is_for_sale_but_not_while_a_gift_arrives()
    {
        Enter();
        UIManager.ShowUI<HomeTopBar>();
        UIManager.ShowUI<InGameBubbleContinueFx>();
        // HomeTopBar alone stops the back key's check but not the button. The button is held back
        // by InGameBubbleContinueFx, as the second click shows once that is closed.
        UIManager.GetUI<InGameTopBg>()!.OnClickPause();
        Assert.False(UIManager.IsActivated<InGamePause>());
        UIManager.CloseUI<InGameBubbleContinueFx>();
        UIManager.GetUI<InGameTopBg>()!.OnClickPause();
        Assert.True(UIManager.IsActivated<InGamePause>());
    }

    /// <summary>
    /// The stage number counts only for the main type: main stage 2 has no pause and main stage 3
    /// has one, while extra stage 1 has one as well.
    /// </summary>
    [Theory]
    [InlineData(2, PBStageType.Main, false)]
    [InlineData(3, PBStageType.Main, true)]
    [InlineData(1, PBStageType.Extra, true)]
    public void The_first_stages_are_played_without_a_break(int stage, PBStageType type, bool hasPause)
    {
        Enter(stage, type);
        Play(Game.Cycle.Do(Game.Cycle.ReadyToGameStart));
        Play(Game.Cycle.Do(Game.Cycle.GameStart));
        var bar = UIManager.GetUI<InGameTopBg>()!;
        // The search includes inactive objects, because a hidden button would otherwise not be
        // found and the test would fail on null instead of reading false.
        Assert.Equal(hasPause, bar.Object.FindNamed("Pause", withInactive: true)!.IsActive);
        bar.CheckShowPause();
        Assert.Equal(hasPause, UIManager.IsActivated<InGamePause>());
    }

    /// <summary>
    /// The two rows lie on either side of the limit, which is therefore between 29 and 31 minutes.
    /// </summary>
    [Theory]
    [InlineData(29, false)]
    [InlineData(31, true)]
    public void Whoever_comes_back_finds_a_pause_and_after_a_long_time_the_title(int minutes, bool isTitle)
    {
        Backend.Answer = _ => new Answer(200, new PBUserChurros { Churros = 3 });
        Enter();
        Host.Pause();
        Pass(TimeSpan.FromMinutes(minutes));
        Host.Resume();
        // Resume and the returning focus both reach the game. Together they must leave the pause
        // open and the application's own pause flag cleared.
        Host.ChangeFocus(true);
        Assert.True(UIManager.IsActivated<InGamePause>() && !InGameTopBg.IsApplicationPaused);
        // The pause holds the scale at 0, and after 29 minutes it must still do so. After 31
        // minutes the scale has to be 1 again.
        Wait(2);
        // The title needs the time that a pause has stopped.
        Assert.Equal(isTitle ? 1 : 0, Host.Clock.Scale);
    }

    [Fact]
    public void Giving_up_is_told_to_the_server_and_leads_home()
    {
        Enter();
        Click<InGameTopBg>("Pause");
        Click<InGamePause>("GiveUp");
        // The first round takes the giving up back, which leads straight into play and not to the
        // pause window. The second round goes through with it.
        Click<InGameEndPopup>("Continue");
        AssertGoesOn();

        Click<InGameTopBg>("Pause");
        Click<InGamePause>("GiveUp");
        Click<InGameEndPopup>("Town");
        Assert.True(Host.StepUntil(() => SceneManager.IsHomeScene, 10 * Clock.StepsPerSecond));
        var end = Backend.Calls.Find(call => call.Path == "/api/game/gameend/")!;
        Assert.Equal(2, Message.Create<PBGameEndRequest>(end.Body).Status);
        // The scale was 0 in the pause, and home would stand still if it were carried over.
        Assert.Equal(1, Host.Clock.Scale);
    }

    [Theory]
    [InlineData(-1, true)]
    [InlineData(1, false)]
    public void Leaving_the_ladder_is_asked_first_and_ends_the_climb(int hoursLeft, bool isReturning)
    {
        // The end date is counted from the host's clock: -1 makes an event that ended an hour ago,
        // 1 one that still runs for an hour. Only the ended one expects IsOpenedUIByLoading at
        // home.
        GoStopInformation.CurrentGoStopEvent = new PBGostopEventMaster
        {
            EventMaster = new PBEventMaster { EventNo = 4, EndDate = Timestamp.FromDateTimeOffset(Host.Clock.UtcNow.AddHours(hoursLeft)) },
        };
        Enter(1, PBStageType.Gostop);
        Click<InGameTopBg>("Pause");
        Assert.False(UIManager.GetUI<InGamePause>()!.Object.FindNamed("Restart", withInactive: true)!.IsActive);
        Click<InGamePause>("GiveUp");
        // GiveUp only asks here. The server hears of the end after the popup's Ok, and until home
        // is reached the cycle waits.
        Assert.Empty(Backend.Calls);

        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Assert.True(Game.Cycle.IsWaiting());
        Assert.True(Host.StepUntil(() => SceneManager.IsHomeScene, 10 * Clock.StepsPerSecond));
        Assert.Equal(isReturning, SceneManager.IsOpenedUIByLoading);
        Assert.Contains(Backend.Calls, call => call.Path == "/api/game/gameend/");
    }

    [Fact]
    public void Whoever_closes_the_restart_is_back_in_the_pause_and_then_in_the_stage()
    {
        Enter();
        UIManager.ShowUI<InGameMissionUI>();
        Click<InGameTopBg>("Pause");
        Click<InGamePause>("Restart");
        Wait(0.5f);
        Assert.Equal((true, false), (UIManager.IsActivated<HomeEntryPopup>(), UIManager.IsActivated<InGamePause>()));
        Assert.False(UIManager.IsActivated<InGameMissionUI>());
        Assert.True(Game.Cycle.IsWaiting());
        // The pause window was closed when the restart opened, and closing the restart does not
        // bring it back: AssertGoesOn expects play with no pause open.
        UIManager.GetUI<HomeEntryPopup>()!.OnClickClose();
        AssertGoesOn();
    }

    [Fact]
    public void A_stage_that_was_given_up_for_a_refused_restart_is_over()
    {
        Enter();
        (AppDirector.Player!.NextMainStageNo, AppDirector.Player.MaxStageNo) = (7, 6);
        AppDirector.Player.Wallet.SetChurros(1);
        Click<InGameTopBg>("Pause");
        Click<InGamePause>("Restart");
        StartPlatform();
        Wait(0.5f);
        // Only the start is refused, so the end of the old stage has already been accepted by
        // then.
        Backend.Answer = call => call.Path.Contains("gamestart")
            ? new Answer(206, new PBValidationResponse { ErrorCode = 1012 })
            : new Answer(200);
        Click<HomeEntryPopup>("Start");
        Wait(2);
        // The end is told before the new start is asked for. After the refusal there is no stage
        // to go back to, so closing the popup must lead home, unlike a restart that is closed
        // before Start.
        Assert.Equal(["/api/game/gameend/", "/api/game/gamestart/"], Backend.Paths.Where(path => path.Contains("/game/")));
        UIManager.GetUI<HomeEntryPopup>()!.OnClickClose();
        Assert.True(Host.StepUntil(() => SceneManager.IsHomeScene, 10 * Clock.StepsPerSecond));
    }

    [Fact]
    public void Music_and_sound_are_switched_and_kept()
    {
        Enter();
        Click<InGameTopBg>("Pause");
        // Each round clicks every toggle once, so the order off, then on, relies on both being on
        // at the beginning. Setting.Load reads the values anew, which shows that they were stored
        // and not just displayed.
        foreach (var isOn in new[] { false, true })
        {
            foreach (var toggle in UIManager.GetUI<InGamePause>()!.Object.FindAll<Toggle>()) toggle.Object.Need<Button>().Click();
            Assert.All(UIManager.GetUI<InGamePause>()!.Object.FindAll<Toggle>(), toggle => Assert.Equal(isOn, toggle.IsOn));
            Setting.Load();
            Assert.Equal((isOn, isOn), (Setting.IsBGMEnable, Setting.IsSoundEnable));
        }
    }

    /// <summary>
    /// Checks the scale, the cycle and the pause window together, since a resume that forgets one
    /// of them leaves the stage stuck or covered.
    /// </summary>
    private void AssertGoesOn()
    {
        Assert.Equal((1f, false, false), (Host.Clock.Scale, Game.Cycle.IsWaiting(), UIManager.IsActivated<InGamePause>()));
        Assert.True(UIManager.IsActivated<InGameTopBg>());
    }

    /// <summary>
    /// Copies the positions as values, so a list taken earlier does not change when the bubbles
    /// move.
    /// </summary>
    private static List<Vector3> Places() => Game.Grid.AllBubbles.ConvertAll(bubble => bubble.Transform.Position);
}
