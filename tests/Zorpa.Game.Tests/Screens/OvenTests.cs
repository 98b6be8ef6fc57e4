/*
 * Follows the oven's bread from the run of wins that earns it, through the start of a stage, to
 * its loss by leaving, restarting or the event's end. SampleOven.Heat sets the run; Begin takes it
 * into a stage, OpenEntry into the popup before one, and EnterWithBread into a stage whose bread
 * has been handed out. EventManager holds both the oven and the run, so tests change it there or
 * let the backend answer with Cold. Whatever reads Oven needs an event in that list.
 */
using System.Numerics;
using Google.Protobuf.WellKnownTypes;
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Item;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>Gavri's oven around a stage, with a server that a test plays.</summary>
public sealed class OvenTests : StageScreenTest
{
    /// <summary>
    /// The answer of a server whose oven has ended: new hashes and no event in the list.
    /// </summary>
    private static readonly Answer Cold = new(200, new PBContentResponse { TotalHash = "cold", VictoryEvent = new PBVictoryEvent { Hash = "cold" } });

    private static PBVictoryEventMaster Oven => EventManager.EventInfo!.VictoryEvent.Event[0];

    /// <summary>
    /// The bread is limited by both numbers: five wins with three rewards bring three, two wins
    /// with one reward bring one.
    /// </summary>
    [Theory]
    [InlineData(0, 3, "")]
    [InlineData(2, 3, "item_out_minibomb item_out_linebomb")]
    [InlineData(5, 3, "item_out_minibomb item_out_linebomb item_out_rainbowbomb")]
    [InlineData(2, 1, "item_out_minibomb")]
    [InlineData(2, 0, "")]
    public void A_run_brings_what_there_is(int wins, int rewards, string bread)
    {
        // Removing at the index of the limit cuts from the end: for a limit of one, index 1 is
        // removed until only the first reward is left.
        SampleOven.Heat(wins);
        while (Oven.RewardInfoList.Count > rewards) Oven.RewardInfoList.RemoveAt(rewards);
        Assert.Equal(bread, string.Join(' ', EventManager.GetCurrentGavriOvenRewardIds().Select(reward => reward.ItemId)));
        // A reward for the win itself exists only from the first win to the last reward, so a
        // fifth win has none although the run still brings three breads.
        Assert.Equal(wins > 0 && wins <= rewards, EventManager.GetGavriOvenReward(wins) is not null);

        // Every picture of it can be shown all the same.
        UIManager.ShowUI<HomeGavriOven>();
        UIManager.ShowUI<GavriOvenEntryEventButton>();
        UIManager.ShowUI<InGameGavriOvenReward>()!.Show(() => { });
        Host.Step();
        Assert.Empty(Logged);
    }

    /// <summary>
    /// Main stage 2 gets nothing and main stage 3 does. The other two types get none, even at a
    /// stage that is late enough.
    /// </summary>
    [Theory]
    [InlineData(PBStageType.Main, 2, 1, 0)]
    [InlineData(PBStageType.Main, 3, 1, 1)]
    [InlineData(PBStageType.Main, 3, 0, 0)]
    [InlineData(PBStageType.Extra, 7, 2, 0)]
    [InlineData(PBStageType.Limit, 3, 2, 0)]
    public void Only_the_later_main_stages_begin_with_bread(PBStageType type, int stage, int wins, int bread)
    {
        SampleOven.Heat(wins);
        Begin(stage, type);
        Assert.Equal((bread > 0, bread), (Game.IngameItem.IsGavriOvenStart, Game.IngameItem.GavriOvenStartStep));
        // The items in the stage are counted as well, so that the step announced and the bread
        // really there can't differ.
        var items = UIManager.GetUI<InGameItem>()!.GetAllItems().Count(item => item.GetSkillType() == SkillInvokeType.PASSIVE_GAMESTART);
        Assert.Equal(bread, items);
    }

    [Fact]
    public void Bread_flies_from_the_oven_into_its_cell()
    {
        SampleOven.Heat(1);
        Begin();
        Util.Run(Game.IngameItem.ProcessStartItem());
        // Stops at the first moment a bomb is on the grid, while it is still close to the oven;
        // stepping on would miss the start of its flight.
        Assert.True(Host.StepUntil(() => Game.Grid.AllBubbles.Exists(bubble => bubble.IsSpecialBomb()), 4 * Clock.StepsPerSecond));
        var bomb = Game.Grid.AllBubbles.Find(bubble => bubble.IsSpecialBomb())!;
        var oven = UIManager.GetUI<InGameGavriOvenFx>()!.PlaceOf(0)!.Value;
        Assert.InRange((bomb.Transform.Position - oven).AsVector2().Length(), 0, 0.3f);
        Wait(0.6f);
        // On arrival it sits exactly in its cell and at full size, so neither the flight nor its
        // scaling leaves a remainder.
        Assert.Equal((bomb.ParentCell!.Transform.Position, Vector3.One), (bomb.Transform.Position, bomb.Transform.LocalScale));
    }

    [Fact]
    public void A_run_for_an_earlier_oven_is_over()
    {
        SampleOven.Heat(2);
        // The oven gets a new number while the run keeps the old one, so its two wins no longer
        // count.
        Oven.EventMaster.EventNo++;
        Assert.Equal(0, EventManager.CurrentGavriOvenStep);
        // Data for the old number that comes in late must not bring the run back either.
        EventManager.UpdateGavriOvenEventUserData(new PBUserVictoryEvent { EventNo = Oven.EventMaster.EventNo - 1, SuccessiveWinCount = 2 });
        Assert.Equal(0, EventManager.CurrentGavriOvenStep);
    }

    /// <summary>
    /// A shelf is lit only for its own number of wins; four wins are beyond the three shelves and
    /// light none.
    /// </summary>
    [Theory]
    [InlineData(2, "2")]
    [InlineData(0, "")]
    [InlineData(4, "")]
    public void The_shelf_of_the_run_is_lit(int wins, string lit)
    {
        SampleOven.Heat(wins);
        var shelves = UIManager.ShowUI<HomeGavriOven>()!.Object.FindAll<HomeGavriOven.RewardShelf>();
        Assert.Equal(3, shelves.Count);
        Assert.Equal(lit, string.Join(' ', shelves.Where(shelf => shelf.Object.FindNamed("RewardOn") is { IsActiveInTree: true }).Select(shelf => shelf.Object.Name)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_oven_that_goes_cold_is_told_once_and_leaves_the_stage_as_it_was(bool isLookedAt)
    {
        // Three seconds are left, and the wait of five below goes past them. With the oven's own
        // screen open the end is told by itself; otherwise the button stands at 00m 00s until it
        // is tapped.
        OpenEntry(secondsLeft: 3);
        var button = UIManager.GetUI<GavriOvenEntryEventButton>()!;
        if (isLookedAt) Tap(button);
        Backend.Answer = call => call.Path.Contains("content/check") ? Cold : new Answer(200);
        Wait(5);
        if (!isLookedAt)
        {
            Assert.Contains(button.Object.FindAll<Text>(), text => text.Value == "00m 00s");
            Tap(button);
            Wait(0.5f);
        }
        Assert.NotNull(Read<MessageDialogue>());
        Assert.Equal((true, false, false), (
            UIManager.IsActivated<HomeEntryPopup>(), UIManager.IsActivated<GavriOvenEntryEventButton>(), UIManager.IsActivated<HomeGavriOven>()));
        Wait(2);
        Assert.Null(Read<MessageDialogue>());
    }

    [Fact]
    public void Without_an_answer_the_button_can_be_pressed_again()
    {
        // The time is already over, so a tap asks the server. A 400 says nothing about the oven,
        // so no message may appear and the next tap has to ask again.
        OpenEntry(secondsLeft: 0);
        var button = UIManager.GetUI<GavriOvenEntryEventButton>()!;
        Backend.Answer = _ => new Answer(400);
        Tap(button);
        Wait(1);
        Assert.Null(Read<MessageDialogue>());
        Backend.Answer = call => call.Path.Contains("content/check") ? Cold : new Answer(200);
        Tap(button);
        Wait(1);
        Assert.NotNull(Read<MessageDialogue>());
    }

    [Fact]
    public void The_bread_of_a_win_is_seen_before_the_way_goes_on_even_after_two_taps()
    {
        SampleOven.Heat(3);
        var ways = 0;
        var reward = UIManager.ShowUI<InGameGavriOvenReward>()!;
        reward.Show(() => ways++);
        Assert.Contains(reward.Object.FindAll<Text>(), text => text.Value.StartsWith("Three in a row"));
        Assert.Equal(3, reward.Object.Find<GavriOvenTray>()!.Object.FindAll<Image>().Count);
        // A tap right after the start doesn't close it yet. A second later the first tap closes it
        // and the next one must not run the callback again.
        reward.OnClickClose();
        Assert.Equal((true, 0), (reward.IsActive, ways));
        Wait(1);
        reward.OnClickClose();
        reward.OnClickClose();
        Assert.Equal((false, 1), (reward.IsActive, ways));

        // Whoever is taken elsewhere doesn't go that way any more.
        UIManager.ShowUI<InGameGavriOvenReward>()!.Show(() => ways++);
        UIManager.CloseAll();
        Assert.Equal(1, ways);
    }

    [Fact]
    public void Leaving_a_stage_with_bread_is_asked_and_ends_the_run()
    {
        EnterWithBread(2);
        // Has the number of the present oven and no wins, so it is taken as valid and sets the run
        // to zero.
        var none = new PBUserVictoryEvent { EventNo = Oven.EventMaster.EventNo };
        Backend.Answer = call => call.Path.Contains("gameend") ? new Answer(200, new PBGameEndResponse { UserVictoryEvent = none }) : new Answer(200);
        Click<InGameTopBg>("Pause");
        Click<InGamePause>("GiveUp");
        Click<InGameGavriOvenRestart>("Continue");
        // Going on closes the pause too, sets the clock running at its usual speed and keeps the
        // run.
        Assert.Equal((1f, false, 2), (Host.Clock.Scale, UIManager.IsActivated<InGamePause>(), EventManager.CurrentGavriOvenStep));

        Click<InGameTopBg>("Pause");
        Click<InGamePause>("GiveUp");
        var town = UIManager.GetUI<InGameGavriOvenRestart>()!.Object.FindNamed("Town")!;
        // Two taps must end the stage only once, or the server would hear of the same game twice.
        Host.Tap(town);
        Host.Tap(town);
        Assert.True(Host.StepUntil(() => SceneManager.IsHomeScene, 10 * Clock.StepsPerSecond));
        Assert.Single(Backend.Calls, call => call.Path == "/api/game/gameend/");
        Assert.Equal(0, EventManager.CurrentGavriOvenStep);
    }

    [Fact]
    public void Beginning_again_is_asked_and_brings_no_bread()
    {
        EnterWithBread(2);
        Click<InGameTopBg>("Pause");
        Click<InGamePause>("Restart");
        // The pause doesn't lead straight to the entry popup while there is bread to lose; it asks
        // first.
        Assert.False(UIManager.IsActivated<HomeEntryPopup>());
        Click<InGameGavriOvenRestart>("Restart");
        Wait(0.5f);
        Assert.True(UIManager.IsActivated<HomeEntryPopup>());
        // The part named Active is expected to be hidden, so it is only found with the inactive
        // ones included.
        Assert.False(UIManager.GetUI<GavriOvenEntryEventButton>()!.Object.FindNamed("Active", withInactive: true)!.IsActive);
        Assert.Empty(EventManager.GetCurrentGavriOvenRewardIds());
    }

    /// <summary>The player still decides whether it is worth it without the bread.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_continue_is_offered_anew_when_the_oven_went_cold(bool isCold, bool isBoughtAtOnce)
    {
        var heard = "";
        EnterWithBread(2);
        // The balls are joined as text, so a callback that ran twice would show as 55.
        var popup = OfferContinue(balls => heard += balls);
        if (isCold) Backend.Answer = call => call.Path.Contains("content/check") ? Cold : new Answer(200, new PBPurchaseResponse());
        else Backend.Answer = _ => new Answer(200, new PBPurchaseResponse());
        popup.OnClickOk();
        // The second tap falls into the running request and must not buy again, which the single
        // call at the end confirms.
        popup.OnClickOk();
        Wait(1);
        // With a cold oven nothing has been bought at this point; the purchase waits for the Ok of
        // the new offer.
        Assert.Equal((isBoughtAtOnce ? "5" : "", isCold), (heard, UIManager.IsActivated<SalesDialogue>()));
        if (isCold) UIManager.GetUI<SalesDialogue>()!.OnClickOk();
        Wait(1);
        Assert.Equal(("5", false), (heard, popup.IsActive));
        Assert.Single(Backend.Calls, call => call.Path == "/api/game/continue/");
    }

    [Fact]
    public void Whoever_comes_back_from_the_shop_to_a_cold_oven_gets_the_usual_offer()
    {
        var heard = "";
        EnterWithBread(2);
        var popup = OfferContinue(balls => heard += balls);
        // The state is kept with the oven's offer in it, and the oven ends while the offer is
        // closed. Bringing the state back must then tell of the end and lead to the usual popup,
        // which still gives its five balls to the same callback.
        UIManager.PushState();
        UIManager.Close(popup);
        EventManager.EventInfo!.VictoryEvent.Event.Clear();
        UIManager.PopState();
        Host.Scenes.Find<MessageDialogue>()!.OnClickOk();
        var usual = UIManager.GetUI<ContinuePopup>()!;
        Assert.Equal((false, true), (popup.IsActive, usual.IsActive));
        Backend.Answer = _ => new Answer(200, new PBPurchaseResponse());
        usual.OnClickOk();
        Wait(1);
        Assert.Equal("5", heard);
    }

    private void Begin(int stage = 7, PBStageType type = PBStageType.Main)
    {
        Enter(stage, type);
        Game.IngameItem.OnReadyToStart();
        Game.IngameItem.OnGameStart();
    }

    private void OpenEntry(int secondsLeft)
    {
        StartPlatform();
        SampleOven.Heat(2);
        // The end is set before the popup opens, and from the game's own clock, which the waits of
        // the tests move on.
        Oven.EventMaster.EndDate = Timestamp.FromDateTimeOffset(TimeManager.Now.AddSeconds(secondsLeft));
        HomeEntryPopup.Sample.Default();
        Wait(0.5f);
    }

    private void Tap(GavriOvenEntryEventButton button)
    {
        Host.Tap(button.Object.FindNamed("Oven")!);
        Wait(0.2f);
    }

    private void EnterWithBread(int wins)
    {
        SampleOven.Heat(wins);
        // This one explains nothing.
        Begin(stage: 12);
        // The oven opens first.
        Click<InGameTopBg>("Pause");
        // Until the start items have been played, the pause button does nothing; playing them to
        // the end is what lets the tests pause later.
        Assert.False(UIManager.IsActivated<InGamePause>());
        Play(Game.IngameItem.ProcessStartItem());
        (AppDirector.Player!.NextMainStageNo, AppDirector.Player.MaxStageNo) = (12, 11);
        // Enough for the continue, which costs 10 rubies.
        AppDirector.Player.Wallet.SetRuby(100, 0);
    }

    private static InGameGavriOvenContinue OfferContinue(Action<int> heard)
    {
        var popup = UIManager.ShowUI<InGameGavriOvenContinue>()!;
        popup.SetContinueItem(new PBIngameProductInfo { BillingId = "buy_item_con_bubble5", ItemId = "item_con_bubble5", SellType = PBSellType.SellRuby, Price = 10 });
        popup.SetCallback((_, balls) => heard(balls));
        return popup;
    }
}
