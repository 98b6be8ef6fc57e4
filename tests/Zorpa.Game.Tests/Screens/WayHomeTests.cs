/*
 * Ends stages of several kinds and checks where the player lands and which message travels along.
 * The message sits in the options of the loading cover, so the constructor registers a template
 * that puts HomeWish in its place, and HomeWish keeps those options as text. Each test sets up a
 * stage, leaves it through a popup, and in most cases calls ComeHome, which steps until the home
 * scene is reached and returns that text. Stages of a climb are prepared by Climb.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Stage;
using static PB.Enum.PBStageType;

namespace Zorpa.Tests;

/// <summary>Each kind of stage leads to the screen at home where it was chosen, and tells that screen what happened.</summary>
public sealed class WayHomeTests : StageEndTest
{
    private const int EventNo = 7;

    public WayHomeTests()
    {
        var downloads = new Downloads();
        // Has to be registered before a test starts a scene change, or ComeHome would find no
        // HomeWish and return an empty text.
        downloads.Add("loading", [], ("OPENUILoading", "<template name='OPENUILoading' rect='stretch'><HomeWish/></template>"));
        downloads.End();
    }

    [Theory]
    [InlineData(Main, "HomeEntryPopup", "")]
    [InlineData(Extra, "HomeChallengeEntryPopup", "CHALLENGE")]
    [InlineData(Limit, "HomeEntryPopup", "LIMIT 7")]
    public void After_a_loss_there_is_another_try_or_the_way_home(PBStageType type, string popup, string home)
    {
        SampleStage.Choose(3, type);
        // Only a limited stage belongs to an event; the other kinds get 0.
        StageManager.SetStageInfo(3, type, type == Limit ? EventNo : 0);
        HomeEntryPopup.OfferRestart(isFail: true);
        Wait(0.5f);
        var entry = UIManager.GetUI<HomeEntryPopup>()!;
        // The challenge popup is a kind of HomeEntryPopup, so the name of its type tells which one
        // was opened.
        Assert.Equal((popup, type == Extra), (entry.GetType().Name, UIManager.IsActivated<HomeChallengeRewardGauge>()));
        entry.OnClickClose();
        Assert.Equal(home, ComeHome());
    }

    [Theory]
    [InlineData(Main, 3, "", false)]
    [InlineData(Extra, 3, "CHALLENGE", true)]
    [InlineData(Limit, 3, "LIMIT 7 ruby 5", false)]
    [InlineData(Limit, 4, "", false)]
    public void A_win_is_taken_home(PBStageType type, int stage, string home, bool keepsRewards)
    {
        // The event has a prize for stage 3 only. A win there travels home as "LIMIT 7 ruby 5",
        // while stage 4 has nothing to tell.
        EventManager.EventInfo = new PBContentResponse
        {
            LimitRewardEvent = new PBLimitRewardEvent
            {
                Event =
                {
                    new PBLimitRewardEventMaster
                    {
                        EventMaster = new PBEventMaster { EventNo = EventNo },
                        EventStageInfo = { new PBEventStageInfo { StageNo = 3, ItemId = "ruby", ItemCount = 5 } },
                    },
                },
            },
        };
        SampleStage.Choose(stage, type);
        StageManager.SetStageInfo(stage, type, type == Limit ? EventNo : 0);
        RewardStorage.AddReward("coin", 1);
        UIManager.ShowUI<StageClearPopup>()!.OnClickTown();
        // Only the challenge leaves the collected coin in storage for the screen at home.
        Assert.Equal((home, keepsRewards), (ComeHome(), RewardStorage.GetRewardCount("coin") > 0));
    }

    [Theory]
    [InlineData(1, 1, "Stop Go", "GO_STOP_EVENT_POPUP")]
    [InlineData(1, -1, "Stop", "GO_STOP_EVENT_END_POPUP")]
    [InlineData(3, 1, "Complete", "GO_STOP_EVENT_POPUP")]
    public void A_climb_ends_with_its_prize(int step, int hoursLeft, string ways, string home)
    {
        Climb(step, hoursLeft);
        Backend.Answer = _ => new Answer(200);
        var result = UIManager.ShowUI<StageClearPopup>()!;
        // Step 3 completes the climb. Below it the player may stop or go on, but once the event
        // has ended only stopping is left.
        Assert.Equal(ways, string.Join(' ', new[] { "Stop", "Go", "Complete" }.Where(way => Words(result, way) is not null)));
        result.OnClickTown();
        // This popup doesn't come in every case, so it is confirmed only if it is there.
        Host.Scenes.Find<ImagePopup>()?.OnClickOk();
        Assert.Equal(home, ComeHome());
        Assert.Contains($"/api/event/gostop/reward/{EventNo}/{step}", Backend.Paths);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_could_climb_on_does_so_or_goes_home(bool climbsOn)
    {
        Enter(Scene.GAME_SCENE);
        UIManager.OnLoadIntro();
        Climb(step: 1, hoursLeft: 1);
        // The request for the balance names stage 2 as the next one; other requests get an empty
        // start of a game.
        Backend.Answer = call => new Answer(200, call.Path.Contains("balance")
            ? new PBGetStageBalanceResponse { StageBalance = new PBStageBalance { StageNo = 2, StageType = Gostop } }
            : new PBGameStartResponse());
        var result = UIManager.ShowUI<StageClearPopup>()!;
        Wait(0.8f);
        Assert.Equal("100", Words(result, "Coins"));
        Click(result, "Go");
        Wait(0.5f);
        var entry = UIManager.GetUI<HomeEntryPopup>()!;
        if (climbsOn) entry.OnClickOk();
        else entry.OnClickClose();
        if (!climbsOn) Assert.Equal("GO_STOP_EVENT_POPUP", ComeHome());
        Wait(1.5f);
        // Only starting the next stage moves the climb on to step 2. Closing the popup leaves it
        // at 1.
        Assert.Equal(climbsOn ? 2 : 1, GoStopInformation.CurrentGoStopStage!.Seq);
    }

    /// <summary>The player has won all steps up to that one.</summary>
    private void Climb(int step, int hoursLeft)
    {
        SampleStage.Climb(step);
        // Counted from the clock of the host, so a negative number of hours makes an event that is
        // already over.
        GoStopInformation.CurrentGoStopEvent!.EventMaster.EndDate = Timestamp.FromDateTimeOffset(Host.Clock.UtcNow.AddHours(hoursLeft));
        var won = new PBUserAchievementEvent { EventNo = EventNo };
        // Step 3 gives the achievements 1, 2 and 3.
        won.UserAchievement.AddRange(Enumerable.Range(1, step).Select(seq => new PBUserAchievement { Seq = seq }));
        UserAchievement.GoStopEventList.Add(won);
    }

    /// <summary>What the cover on the way is to open there.</summary>
    private string ComeHome()
    {
        HomeWish? cover = null;
        Assert.True(Host.StepUntil(() =>
        {
            // Looked for again and again on the way, and kept once found, since the cover may be
            // gone by the time home is reached.
            cover ??= Host.Scenes.Find<HomeWish>();
            return SceneManager.IsHomeScene;
        }, 10 * Clock.StepsPerSecond));
        // Empty both when no cover was found and when it had nothing to open.
        return cover?.Wish ?? "";
    }
}

/// <summary>Remembers what it was asked to open at home.</summary>
public sealed class HomeWish : OpenUILoading
{
    public string Wish { get; private set; } = "";

    public override void Init(LoadingHash? options)
    {
        base.Init(options);
        // Joins the bare values without their keys, so an event number, an item and its count read
        // like "LIMIT 7 ruby 5". Options of null would throw here.
        Wish = string.Join(' ', options!.Values);
    }
}
