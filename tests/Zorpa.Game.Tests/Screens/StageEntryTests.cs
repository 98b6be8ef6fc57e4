/*
 * Opens the entry popup for a chosen stage and checks what its start button does: the churros it
 * takes, the one request it sends and the way back when the server refuses. Open picks the stage
 * before showing the popup, and Press clicks and waits until the answer has been dealt with.
 * Refusals are played by answering 206 with an error code to paths that contain a given word,
 * while other calls succeed. Starts filters the recorded paths for those of the game itself.
 */
using PB.Common;
using PB.Enum;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>The popup before a stage: what can be pressed in it, and what it tells the server.</summary>
public sealed class StageEntryTests : StageEndTest
{
    /// <summary>
    /// Looked up on each use, so it must not be read before Open.
    /// </summary>
    private static HomeEntryPopup Popup => UIManager.GetUI<HomeEntryPopup>()!;

    private static Player Player => AppDirector.Player!;

    /// <summary>
    /// Evaluated anew at each use, so it also sees calls made after an earlier check.
    /// </summary>
    private IEnumerable<string> Starts => Backend.Paths.Where(path => path.Contains("/game/"));

    [Theory]
    [InlineData(3, PBStageType.Main, false, "Guide Start", "")]
    [InlineData(4, PBStageType.Main, false, "Change Close Goods Items Map Start", "Closed")]
    [InlineData(3, PBStageType.Main, true, "Change Close Goods Items Map Restart", "Home")]
    [InlineData(3, PBStageType.Limit, false, "Change Close Goods Items Start", "Closed")]
    public void The_first_stages_leave_only_the_big_button(int stage, PBStageType type, bool isFail, string seen, string closed)
    {
        Open(stage, type);
        if (isFail) Popup.SetRestart(isFail);
        var names = new[] { "Change", "Close", "Guide", "Map", "Restart", "Start" };
        var buttons = names.Where(name => Popup.Object.FindNamed(name) is { IsActiveInTree: true }).ToList();
        // Items and Goods aren't names of buttons; they stand for touchable items and a visible
        // top bar. The list is sorted afterwards, which is why the expected words are in
        // alphabetical order.
        if (Popup.IsItemTouchable()) buttons.Add("Items");
        if (UIManager.IsActivated<HomeTopBar>()) buttons.Add("Goods");
        Assert.Equal(seen, string.Join(' ', buttons.Order()));

        Popup.OnClickClose();
        // The result is left unchecked because only the failed stage leads home; in the other rows
        // the five seconds simply pass.
        Host.StepUntil(() => SceneManager.IsHomeScene, 5 * Clock.StepsPerSecond);
        // An empty word means that the popup stayed open, as it must for stage 3, where Close
        // isn't offered either.
        Assert.Equal(closed, SceneManager.IsHomeScene ? "Home" : UIManager.IsActivated<HomeEntryPopup>() ? "" : "Closed");
    }

    [Theory]
    [InlineData(GameMode.MAIN, false)]
    [InlineData(GameMode.TUTORIAL_COIN, false)]
    [InlineData(GameMode.PACKMAN, true)]
    [InlineData(GameMode.BOSS, true)]
    [InlineData(GameMode.BINGO, true)]
    public void What_is_special_about_a_stage_is_announced(GameMode mode, bool isSpecial)
    {
        Open(mode: mode);
        Assert.Equal((isSpecial, isSpecial), (Words(Popup, "Special") is not null, Words(Popup, "Mode") is not null));
    }

    [Fact]
    public void A_stage_without_goals_can_be_started_all_the_same()
    {
        SampleStage.Choose();
        // Emptied before the popup is shown, so that building it has to cope with no goals too.
        StageManager.BalanceInfo!.StageGoalList.Clear();
        UIManager.ShowUI<HomeEntryPopup>();
        Press();
        Assert.Equal(["/api/game/gamestart/"], Starts);
    }

    /// <summary>Only the first step of a ladder takes one.</summary>
    [Theory]
    [InlineData(PBStageType.Main, 12, 0, false, false)]
    [InlineData(PBStageType.Main, 12, 1, false, true)]
    [InlineData(PBStageType.Main, 12, 0, true, true)]
    [InlineData(PBStageType.Gostop, 1, 0, false, false)]
    [InlineData(PBStageType.Gostop, 4, 0, false, true)]
    public void Without_churros_nothing_begins(PBStageType type, int stage, int churros, bool isUnlimited, bool begins)
    {
        Player.Wallet.SetChurros(churros);
        // The item's amount is the time at which it ends, here a minute ahead, and it lets a stage
        // begin with 0 churros.
        if (isUnlimited) Player.Inventory.SetItem(RewardChecker.CHURROS_TIME, TimeManager.NowUnixTimeMilliSeconds + 60_000);
        Open(stage, type);
        Press();
        Assert.Equal(begins, Starts.Any());
        // The rest concerns refusals: the shop opens at the churros, and the back key returns to a
        // popup that is still active.
        if (begins) return;
        Assert.True(UIManager.GetUI<HomeShop>()!.IsChurrosShop());
        Host.PressBack();
        Assert.True(Popup.IsActive);
    }

    /// <summary>The player sees what it takes before the server has taken it, and has it back when that refuses.</summary>
    [Theory]
    [InlineData(PBStageType.Main, "3")]
    [InlineData(PBStageType.Gostop, "4")]
    public void The_counter_answers_the_button(PBStageType type, string left)
    {
        // A main stage shows 3 at once and 4 again after the refusal. The Gostop row opens at 12,
        // which isn't the first step, so it costs nothing and stays at 4.
        Player.Wallet.SetChurros(4);
        Open(type: type);
        Backend.Answer = call => call.Path.Contains("gamestart") ? new Answer(206, new PBValidationResponse { ErrorCode = 1 }) : new Answer(200);
        Popup.OnClickOk();
        Wait(0.8f);
        Assert.Equal(left, Churros());
        Wait(0.7f);
        Assert.Equal("4", Churros());

        static string? Churros() => Words(UIManager.GetUI<HomeTopBar>()!, "Inside");
    }

    [Fact]
    public void However_often_it_is_pressed_a_stage_begins_once_with_the_time_of_the_press()
    {
        Open();
        Host.Tap(Popup.Object.FindNamed("Start")!);
        // Read right after the first tap. The later taps stretch over some 0.75 s, so the time of
        // the last one would miss the 300 ms allowed below.
        var pressed = TimeManager.NowUnixTimeMilliSeconds;
        for (var i = 0; i < 5; i++)
        {
            Wait(0.15f);
            Host.Tap(Popup.Object.FindNamed("Start")!);
            // Neither the map nor closing may come between the press and the start.
            Host.Tap(Popup.Object.FindNamed("Map")!);
            Popup.OnClickClose();
        }
        Wait(0.5f);
        var start = Message.Create<PBGameStartRequest>(Backend.Calls.Single(call => call.Path.Contains("gamestart")).Body);
        Assert.InRange(start.TimeStamp - pressed, 0, 300);
        Assert.False(UIManager.IsActivated<HomeStageProgress>());
    }

    /// <summary>The player hears why, and can do everything again.</summary>
    [Theory]
    [InlineData("notices")]
    [InlineData("gamestart")]
    public void Whatever_stops_a_start_leaves_the_popup_usable(string broken)
    {
        Open();
        // The word picks where it breaks: at the notices or at the start request itself.
        Backend.Answer = call => call.Path.Contains(broken) ? new Answer(206, new PBValidationResponse { ErrorCode = 1 }) : new Answer(200);
        Press();
        Assert.NotNull(Read<ImagePopup>());
        Assert.Equal((false, false), (UIManager.IsBusy, LoadingManager.IsLoadingActive));

        // The refused attempt may have left a start among the paths; without this, Single could
        // count two.
        Backend.Forget();
        Backend.Answer = _ => new Answer(200);
        Host.Tap(Popup.Object.FindNamed("Start")!);
        Wait(1.5f);
        Assert.Single(Starts);
    }

    /// <summary>The challenges were changed while the player looked at one.</summary>
    [Fact]
    public void A_changed_challenge_leads_to_the_town_as_it_is_now()
    {
        Enter(Scene.HOME_SCENE);
        UIManager.OnLoadHome();
        Open(type: PBStageType.Extra);
        Backend.Answer = call => call.Path.Contains("gamestart")
            ? new Answer(206, new PBValidationResponse { ErrorCode = 2610 })
            : new Answer(200);
        Press();
        var alert = UIManager.GetUI<HomeNewStageAlert>()!;
        // This code replaces the entry popup with an alert, and only closing that brings back the
        // buttons of the town.
        Assert.Equal((true, false), (alert.IsActive, UIManager.IsActivated<HomeEntryPopup>()));
        alert.OnClickClose();
        Wait(0.5f);
        Assert.Equal((false, true, false), (alert.IsActive, UIManager.IsActivated<HomeBtnStage>(), UIManager.IsBusy));
    }

    [Theory]
    [InlineData(PBStageType.Gostop, 3001)]
    [InlineData(PBStageType.Limit, 1301)]
    public void When_its_event_is_over_the_player_is_told_at_home(PBStageType type, int code)
    {
        // The test ends at the buttons of the town, so it needs the home scene instead of the one
        // the base class entered.
        Enter(Scene.HOME_SCENE);
        UIManager.OnLoadHome();
        Open(type: type);
        // Each type has its own code for this, yet both lead to the same message.
        Backend.Answer = call => call.Path.Contains("gamestart")
            ? new Answer(206, new PBValidationResponse { ErrorCode = code })
            : new Answer(200);
        Press();
        Assert.Equal(Localizator.ToLocalString("#ui_event_msg_end"), Read<MessageDialogue>());
        Assert.Equal((false, true), (UIManager.IsActivated<HomeEntryPopup>(), UIManager.IsActivated<HomeBtnStage>()));
    }

    [Fact]
    public void A_new_player_fetches_what_is_missing_and_begins_or_leaves()
    {
        var balance = StageManager.BalanceInfo;
        // Only calls for the balance get a body; the others succeed with nothing in it.
        Backend.Answer = call => new Answer(200, call.Path.Contains("balance") ? balance : null);
        var popup = UIManager.ShowUI<IntroResourceConfirmPopup>()!;
        popup.SetDownloadSize(12.5);
        Assert.Equal("12.5", Words(popup, "Size"));
        popup.OnClickClose();
        // Declining only shows the message; the popup stays, so the download can still be
        // accepted.
        Assert.Equal((Localizator.ToLocalString("#ui_loading_msg_noresource"), true), (Read<BaseDialogue>(), popup.IsActive));

        popup.OnClickOk();
        Wait(0.5f);
        var start = Message.Create<PBGameStartRequest>(Backend.Calls.Single(call => call.Path.Contains("gamestart")).Body);
        // Accepting goes straight to the first main stage, without a press in the entry popup.
        Assert.Equal((1, PBStageType.Main), (start.StageNo, start.StageType));
    }

    private static void Open(int stage = 12, PBStageType type = PBStageType.Main, GameMode mode = GameMode.MAIN)
    {
        SampleStage.Choose(stage, type, mode);
        UIManager.PushState();
        UIManager.ShowUI<HomeEntryPopup>();
    }

    private void Press()
    {
        Popup.OnClickOk();
        // As long as the counter test needs in all (0.8 s and 0.7 s) until a refusal has given the
        // churros back.
        Wait(1.5f);
    }
}
