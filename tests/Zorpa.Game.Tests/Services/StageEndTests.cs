/*
 * Ends stages by win, loss or giving up against a made-up backend, and checks what is reported and
 * what the answer changes in the player, the rewards and the event screens. Play sets up a stage
 * with known items and time, a method of StageManager ends it, and Wait lets requests and answers
 * through. A report is also kept on the device until the server has settled it; LazyGiveup stands
 * for the next start of the game, which sends what is left. The constructor gives each test a
 * login, a user and a player whose next main stage is 45.
 */
using PB.Common;
using PB.Enum;
using PB.Event;
using PB.Item;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>What the server is told of a stage, and what its answer changes.</summary>
public sealed class StageEndTests : ServerTest
{
    private const string Hammer = "item_in_hammer", Bomb = "item_out_5bomb";

    public StageEndTests()
    {
        MasterData.Initialize();
        Server.Cookie = "somebody";
        User.UID = "7";
        AppDirector.Player = new Player { NextMainStageNo = 45, MaxStageNo = 44 };
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = new PBStageBalance { BallCount = 20 } };
        // Read for its effect alone: the game has to exist before a stage is played.
        _ = Game.Instance;
    }

    private static Player Player => AppDirector.Player!;

    /// <summary>
    /// Evaluated anew at each read, so it follows the calls as they come in and is empty again
    /// after Backend.Forget.
    /// </summary>
    private IEnumerable<PBGameEndRequest> Reports =>
        Backend.Calls.Where(call => call.Path.Contains("gameend")).Select(call => Message.Create<PBGameEndRequest>(call.Body));

    [Fact]
    public void A_win_is_told_whole_and_its_answer_moves_the_player_on()
    {
        Play(45);
        Game.Pops.AccumulateAchievementPopResult("wenri");
        Backend.Answer = _ => new Answer(200, new PBGameEndResponse
        {
            StageNo = 45,
            NextStageNo = 46,
            UserChurros = new PBUserChurros { Churros = 3 },
            RewardList = { new PBItemReward { ItemId = "coin", Count = 70 } },
            StageGroupRewardList = { new PBItemReward { ItemId = "ruby", Count = 9 } },
        });
        StageManager.WinCurrent(() => Hear("won"));
        // Five hammers less the two used, taken off before the server has answered.
        Assert.Equal(3, Player.Inventory.GetItem(Hammer));
        Wait();

        var report = Assert.Single(Reports);
        // The 59.9 seconds are cut to 59, not rounded.
        Assert.Equal((PBGameEndRequest.Won, 45, 59), (report.Status, report.StageNo, report.PlayTime));
        Assert.Equal([(Hammer, 2)], report.UsedItems.Select(use => (use.ItemId, use.Amount)));
        Assert.Equal([(Bomb, 1)], report.OtherUsedItems.Select(use => (use.ItemId, use.Amount)));
        Assert.Equal("wenri", Assert.Single(report.ClearBonus).BubbleType);

        Assert.Equal(["won"], Heard);
        // Stage 45 is now the highest one cleared, and the current stage has already moved on to
        // 46.
        Assert.Equal((45, 46, 46), (Player.MaxStageNo, Player.NextMainStageNo, StageManager.GetStageNum()));
        Assert.Equal(45, StageManager.GetPreviousStageNum());
        // Rubies for an episode lie in the letter box.
        Assert.Equal((70, 0, 3), (Player.Wallet.Coins, Player.Wallet.Rubies, Player.Wallet.Churros));
        Assert.Equal((70, true), (RewardStorage.GetRewardCount("coin"), RewardStorage.HasEpisodeReward));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(13)]
    public void No_answer_sets_a_player_back(int next)
    {
        Play(12);
        // Both 0 and 13 lie below the player's next stage 45, so the answer to an old stage must
        // leave the progress alone.
        Backend.Answer = _ => new Answer(200, new PBGameEndResponse { StageNo = 12, NextStageNo = next, UserChurros = new PBUserChurros() });
        StageManager.WinCurrent();
        Wait();
        Assert.Equal((44, 45, 45), (Player.MaxStageNo, Player.NextMainStageNo, StageManager.GetStageNum()));
    }

    /// <summary>The last word of a stage that is over would count for the next one.</summary>
    [Fact]
    public void A_stage_ends_once_and_whoever_ends_it_again_waits_with_the_first()
    {
        Play(12);
        StageManager.LoseCurrent();
        // The loss came first and is the one reported. Giving up adds no second report, but its
        // callback is still called when the first is answered.
        StageManager.Giveup(() => Hear("in town"));
        // Saving while the report is under way must not turn the loss back into a stage still
        // being played.
        StageManager.SaveEndRequest();
        Assert.Equal(PBGameEndRequest.Lost, StageManager.LoadRequest()!.Status);
        Wait();
        // After the answer there is nothing left to keep. A report saved now would be sent at the
        // next start.
        StageManager.SaveEndRequest();
        Assert.Equal((PBGameEndRequest.Lost, "in town"), (Assert.Single(Reports).Status, Assert.Single(Heard)));
        Assert.Null(StageManager.LoadRequest());
        Assert.False(LoadingManager.IsServerLoadingShow);
    }

    [Theory]
    [InlineData(PBGameEndRequest.Won, 1, "")]
    [InlineData(PBGameEndRequest.GivenUp, 12, "ended")]
    public void Who_does_not_try_again_goes_on_and_the_next_start_tells_the_server(int status, int stage, string heard)
    {
        Play(stage);
        Backend.Answer = _ => new Answer(500);
        if (status == PBGameEndRequest.Won) StageManager.WinCurrent(() => Hear("ended"));
        else StageManager.Giveup(() => Hear("ended"));
        Wait();
        Assert.True(StageManager.IsResponseWaiting);
        Host.Scenes.Find<ImagePopup>()!.OnClickCancel();
        // Cancelling ends the wait in both cases, but calls back just for giving up; the callback
        // of the win is dropped.
        Assert.Equal((false, heard), (StageManager.IsResponseWaiting, string.Concat(Heard)));

        Backend.Answer = _ => new Answer(200, new PBGameEndResponse { UserChurros = new PBUserChurros() });
        StageManager.LazyGiveup(() => Hear("home"));
        Wait();
        // The same report went out twice, first to the failing server and then from the next
        // start, with its status unchanged.
        Assert.Equal([status, status], Reports.Select(report => report.Status));
        Assert.Equal(("home", null), (Heard[^1], StageManager.LoadRequest()));
    }

    [Fact]
    public void A_win_that_the_server_cannot_keep_says_why_and_waits()
    {
        Play(12);
        Backend.Answer = _ => new Answer(400, new PBFailResponse { ErrorCode = 2004 });
        StageManager.WinCurrent();
        Wait();
        Assert.Equal("#warning_progress_full", Read<ImagePopup>());
        StageManager.LazyGiveup(() => Hear("home"));
        Wait();
        // Error 2004 leaves the win on the device for a later try, and the player still gets home.
        // Error 512, tested further down, removes the report instead.
        Assert.Equal(("home", PBGameEndRequest.Won), (Assert.Single(Heard), StageManager.LoadRequest()?.Status));
    }

    /// <summary>The server forgets a stage with the start of the next.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Another_stage_begins_only_when_the_server_knows_how_the_last_one_ended(bool isUnderWay)
    {
        Play(12);
        Backend.Answer = _ => isUnderWay ? Ended : null;
        // There is no Wait after this when the report is to be under way, so the next start is
        // requested before the answer to the win has come.
        StageManager.WinCurrent();
        if (!isUnderWay)
        {
            // The title told nobody either.
            Wait();
            StageManager.LazyGiveup(() => Hear("home"));
            Wait();
            // Drops the failed attempts, so that the calls compared below begin with the one made
            // for the new stage.
            Backend.Forget();
        }
        StageManager.SetStageInfo(5);
        // The start is refused on purpose: the refusal shows that it was asked for, without a
        // stage beginning.
        Backend.Answer = call => call.Path.Contains("gameend") ? Ended : new Answer(206, new PBValidationResponse { ErrorCode = 1012 });
        HomeEntryPopup.RequestStageStart(refusal => Hear($"refused {refusal.ErrorCode}"));
        Wait();
        var calls = Backend.Calls.FindAll(call => call.Path.StartsWith("/api/game/"));
        // The order matters as much as the number: the end of stage 12 has to be told before the
        // start of stage 5.
        Assert.Equal(["/api/game/gameend/", "/api/game/gamestart/"], calls.Select(call => call.Path));
        Assert.Equal(5, Message.Create<PBGameStartRequest>(calls[1].Body).StageNo);
        Assert.Equal(("refused 1012", 46), (Heard[^1], Player.NextMainStageNo));
    }

    [Fact]
    public void When_another_request_leads_to_the_title_the_win_is_told_from_there()
    {
        Play(12);
        Backend.Answer = _ => null;
        Server.Request<PBSuccessResponse>(ServerAPI.HOME_INFO, null);
        // This callback must not come, since the failure of the other request leads away to the
        // title.
        StageManager.WinCurrent(() => Hear("never"));
        Wait();
        Assert.Equal((PBGameEndRequest.Won, "#warning_server_connect_fail"), (StageManager.LoadRequest()!.Status, Read<ImagePopup>()));

        Backend.Answer = _ => Ended;
        StageManager.LazyGiveup(() => Hear("home"));
        Wait();
        Assert.Equal(("home", 46, false), (Assert.Single(Heard), Player.NextMainStageNo, StageManager.IsResponseWaiting));
    }

    [Theory]
    [InlineData(PBStageType.Main, 1, 200, false)]
    [InlineData(PBStageType.Extra, 1, 200, true)]
    [InlineData(PBStageType.Main, 12, 200, true)]
    [InlineData(PBStageType.Main, 12, 400, true)]
    public void A_stage_that_never_ended_is_settled_at_the_next_start(PBStageType type, int stage, int status, bool isSent)
    {
        Play(stage, type);
        StageManager.SaveEndRequest();
        // A kept report belongs to its user. Somebody else gets home without sending it, and it is
        // still there when user 7 comes back.
        User.UID = "8";
        StageManager.LazyGiveup(() => Hear("somebody else"));
        Wait();
        Assert.Empty(Reports);

        User.UID = "7";
        Backend.Answer = _ => new Answer(status, status == 200
            ? new PBGameEndResponse { RewardList = { new PBItemReward { ItemId = "coin", Count = 70 } } }
            : new PBFailResponse { ErrorCode = 512 });
        StageManager.LazyGiveup(() => Hear("home"));
        // Chosen before the report is sent, to show that the report names the stage it was saved
        // with and not the current one.
        StageManager.SetStageInfo(2);
        Wait();
        // Main stage 1 is dropped unsent, while extra stage 1 and main stage 12 are told as still
        // being played.
        Assert.Equal(isSent ? [(PBGameEndRequest.Playing, stage, 2)] : [], Reports.Select(report => (report.Status, report.StageNo, report.UsedItems[0].Amount)));
        Assert.Equal(["somebody else", "home"], Heard);
        // The 70 coins in the answer are not added for a stage that was left unfinished. The
        // report is gone even after the refusal with 512.
        Assert.Equal((0, null), (Player.Wallet.Coins, StageManager.LoadRequest()));
    }

    [Fact]
    public void Only_a_loss_throws_a_player_off_the_ladder()
    {
        var ladder = new PBGostopEventMaster { EventMaster = new PBEventMaster { EventNo = 4 } };
        GoStopInformation.CurrentGoStopEvent = ladder;
        UserAchievement.GoStopEventList.Add(new PBUserAchievementEvent { EventNo = 4, UserAchievement = { new PBUserAchievement { Seq = 1 } } });
        Backend.Answer = _ => new Answer(200, new PBGameEndResponse { StageNo = 2, StageType = PBStageType.Gostop, NextStageNo = 45 });

        Play(2, PBStageType.Gostop);
        StageManager.WinCurrent();
        Wait();
        // The ladder's stage 2 becomes the previous stage, but the main path stays at 45.
        Assert.Equal((45, 2, PBStageType.Gostop), (Player.NextMainStageNo, StageManager.GetPreviousStageNum(), StageManager.GetPreviousStageType()));
        Assert.Single(UserAchievement.GoStopEventList[0].UserAchievement);

        // Played anew because a stage ends once, and a loss after the win would not be told.
        Play(2, PBStageType.Gostop);
        StageManager.LoseCurrent();
        Wait();
        Assert.Empty(UserAchievement.GoStopEventList[0].UserAchievement);
    }

    [Fact]
    public void The_screens_of_an_event_hear_what_its_stages_brought()
    {
        StageManager.ExtraStageInfo = new PBExtraStageResponse();
        StageManager.ExtraStageGaugeMoved += count => Hear($"gauge {count}");
        Backend.Answer = _ => new Answer(200, new PBGameEndResponse { UserExtraStageGauge = 4, ExtraStageRewardable = true, IsReceivedLimitReward = true });

        Play(3, PBStageType.Extra);
        StageManager.LoseCurrent();
        Wait();
        Assert.Equal(("gauge 4", 4, true), (Assert.Single(Heard), StageManager.ExtraStageInfo.UserGaugeCount, StageManager.ExtraStageInfo.Rewardable));
        // The same answer after a loss announces no item; the win below does.
        Assert.False(HomeChallengeMain.NEED_SHOW_ITEM_APPEAR);

        Play(3, PBStageType.Extra);
        StageManager.WinCurrent();
        Wait();
        // The answer speaks of a limited reward, but an extra stage does not pass that on. It
        // takes a stage of type Limit.
        Assert.Equal((true, false), (HomeChallengeMain.NEED_SHOW_ITEM_APPEAR, HomeLimitedReward.NeedStageRewardCinematicPlay));

        Play(3, PBStageType.Limit);
        StageManager.WinCurrent();
        Wait();
        Assert.Equal((true, true), (HomeLimitedReward.NeedStageRewardCinematicPlay, HomeLimitedReward.ReceivedLimitedReward));
    }

    [Fact]
    public void Without_a_login_nobody_is_told_and_nobody_waits()
    {
        Play(12);
        StageManager.SaveEndRequest();
        Server.Cookie = "";
        StageManager.Giveup(() => Hear("in town"));
        StageManager.WinCurrent(() => Hear("won"));
        StageManager.LazyGiveup(() => Hear("home"));
        // All three call back at once, with no Wait in between.
        Assert.Equal(["in town", "won", "home"], Heard);
        Assert.Equal((false, false), (StageManager.IsResponseWaiting, LoadingManager.IsServerLoadingShow));
        // The report saved before the login was lost stays for a later start.
        Assert.NotNull(StageManager.LoadRequest());
    }

    /// <summary>
    /// Built once and shared by the tests; its next stage 46 moves the player on from 45.
    /// </summary>
    private static Answer Ended { get; } =
        new(200, new PBGameEndResponse { StageNo = 12, NextStageNo = 46, UserChurros = new PBUserChurros() });

    /// <summary>For 59.9 seconds, with five hammers of which two are used, and a bomb from before.</summary>
    private void Play(int stage, PBStageType type = PBStageType.Main)
    {
        Player.Inventory.SetItem(Hammer, 5);
        StageManager.SetStageInfo(stage, type);
        StageManager.StartNew();
        CountStorage.AddUseItemCount(Hammer, 2);
        CountStorage.AddUseItemCount(Bomb, 1);
        // The hundred steps run while the timer stands still and must not show in the play time.
        StageManager.StopTimer();
        Host.Step(100);
        StageManager.StartTimer();
        Pass(TimeSpan.FromSeconds(59.9));
        // One more step lets the running timer take in the time that has passed.
        Host.Step();
    }
}
