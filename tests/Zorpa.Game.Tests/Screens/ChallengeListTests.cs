/*
 * Checks the challenge list, the reward gauge above it and the popups that they open. Each test
 * puts a server answer into StageManager.ExtraStageInfo, shows a screen and then reads stars,
 * words and open popups from the scene. Stars builds such an answer and Asleep reads the matching
 * state back from the list. The info has to be set before the screen is shown, and scripted
 * backend answers before the click that asks for them.
 */
using PB.Common;
using PB.Content;
using PB.Enum;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>The list of challenges with its gauge, after the last star of the first page was won.</summary>
public sealed class ChallengeListTests : StageEndTest
{
    private static HomeChallengeMain List => UIManager.GetUI<HomeChallengeMain>()!;

    private static HomeChallengeRewardGauge Gauge => UIManager.GetUI<HomeChallengeRewardGauge>()!;

    public ChallengeListTests()
    {
        EventManager.EventInfo = new PBContentResponse { GameConfig = new PBGameConfig() };
        EventManager.EventInfo.GameConfig.Entry.Add(new PBGameConfigEntry { Key = "EXTRA_STAGE_OPEN_LIMIT", Value = "30" });
        // Fifteen stages are open and none is unfinished, so the first page is full.
        StageManager.ExtraStageInfo = Stars(15);
    }

    [Theory]
    [InlineData(200, 0)]
    [InlineData(206, 2606)]
    [InlineData(400, 0)]
    public void The_last_star_brings_a_present_and_then_new_stars(int status, int refusal)
    {
        // Only calls about extra stages get the answer under test; everything else succeeds, so a
        // failure can't come from elsewhere.
        Backend.Answer = call => !call.Path.Contains("extrastage") ? new Answer(200)
            : status == 200 ? new Answer(200, Stars(30, 16, 17))
            : new Answer(status, new PBValidationResponse { ErrorCode = refusal });
        RewardStorage.AddEpisodeReward("ruby", 10);
        UIManager.ShowUI<HomeChallengeMain>()!.PlayCinematic();
        // Closing is tried while the cinematic plays and must not cut it short: the reward popup
        // is still awaited next.
        List.OnClickClose();
        Assert.True(Host.StepUntil(UIManager.IsActivated<StageClearRewardPopup>));
        // The present comes first. The popup for new stars opens only after it is closed, and goes
        // away by itself within the next two seconds.
        Assert.False(UIManager.IsActivated<HomeChallengeOpenStage>());
        UIManager.GetUI<StageClearRewardPopup>()!.OnClickClose();
        Wait(0.5f);
        Assert.True(UIManager.IsActivated<HomeChallengeOpenStage>());
        Wait(2);
        Assert.Equal((false, false, false), (UIManager.IsActivated<HomeChallengeOpenStage>(), List.IsBusy, RewardStorage.HasEpisodeReward));
        // On success the stars 16 and 17 appear unfinished. After a refusal there are none and a
        // message says so, but the list is free again in either case.
        Assert.Equal(status == 200 ? "16 17" : "", Asleep());
        Assert.Equal(status != 200, Read<ImagePopup>() is not null);
        List.OnClickClose();
        Assert.False(List.IsActive);
    }

    [Fact]
    public void A_page_full_of_stars_brings_nothing_while_one_on_another_page_sleeps()
    {
        // Stage 7 on the first page is unfinished while the page from 16 to 30 is full, so the
        // stored reward must not be shown.
        StageManager.ExtraStageInfo = Stars(30, 7);
        RewardStorage.AddEpisodeReward("ruby", 10);
        UIManager.ShowUI<HomeChallengeMain>()!.PlayCinematic();
        Wait(3);
        Assert.Equal(("", false, false), (Asleep(), UIManager.IsActivated<StageClearRewardPopup>(), List.IsBusy));
    }

    /// <summary>Its steps take 10, 15, 20 … up to 50.</summary>
    [Theory]
    [InlineData(0, false, "0/10", 0)]
    [InlineData(15, false, "5/15", 1 / 3f)]
    [InlineData(15, true, "15/10", 1)]
    [InlineData(190, true, "50/50", 1)]
    public void The_gauge_shows_the_way_to_the_next_reward(int count, bool isRewardable, string words, float share)
    {
        // Earlier steps are taken off the count: 15 less the first 10 leaves 5/15. While a reward
        // waits, its own step isn't taken off yet, so the same 15 reads 15/10 with a full bar. At
        // 190 the last step shows 50/50, the steps before it having used 140.
        StageManager.ExtraStageInfo = new PBExtraStageResponse { UserGaugeCount = count, Rewardable = isRewardable };
        UIManager.ShowUI<HomeChallengeRewardGauge>()!.SetAnimationRewardGauge(count);
        // The bar moves to its value over time, so it is read only after the animation.
        Wait(1.2f);
        var bar = Gauge.Object.FindNamed("Bar")!;
        Assert.Equal((words, share), (bar.Find<Text>()!.Value, bar.Need<Slider>().Value));
        Gauge.OnClickOk();
        Assert.Equal(isRewardable, UIManager.IsActivated<HomeChallengeRewardPopup>());
    }

    [Fact]
    public void A_gauge_that_rests_goes_on_resting_while_nobody_looks()
    {
        // The rest is given in milliseconds: 90.5 seconds less the 30 that pass before the gauge
        // opens leave 60.5, shown as 01m 00s. The spare half second keeps the few frames of the
        // test from changing the shown second.
        StageManager.ExtraStageInfo = new PBExtraStageResponse { CoolTime = 90_500 };
        Pass(TimeSpan.FromSeconds(30));
        UIManager.ShowUI<HomeChallengeRewardGauge>()!.SetAnimationRewardGauge(0);
        Assert.Equal("Back in 01m 00s", Words(Gauge, "Bar"));
        UIManager.CloseUI<HomeChallengeRewardGauge>();
        // The gauge is closed for these 30 seconds, yet 30.5 remain afterwards: the rest is
        // measured from when it began, not counted down by the open screen.
        Wait(30);
        UIManager.ShowUI<HomeChallengeRewardGauge>()!.SetHomeRewardGauge(0);
        Assert.Equal("Back in 00m 30s", Words(Gauge, "Bar"));
        // This goes half a second past the end, and the gauge turns back to its count without
        // being reopened.
        Wait(31);
        Assert.Equal("0/10", Words(Gauge, "Bar"));
    }

    [Theory]
    [InlineData(200)]
    [InlineData(206)]
    public void A_present_that_cannot_be_had_can_be_asked_for_again(int status)
    {
        StageManager.ExtraStageInfo = new PBExtraStageResponse { UserGaugeCount = 10, Rewardable = true };
        UIManager.ShowUI<HomeChallengeRewardGauge>()!.SetHomeRewardGauge(10);
        Gauge.OnClickOk();
        Backend.Answer = _ => status == 200
            ? new Answer(200, new PBExtraStageRewardResponse { UserGaugeCount = 10 })
            : new Answer(206, new PBValidationResponse { ErrorCode = 1808 });
        UIManager.GetUI<HomeChallengeRewardPopup>()!.OnClickOk();
        Wait(0.5f);
        var isDone = status == 200;
        Assert.Equal((isDone, isDone), (!UIManager.IsActivated<HomeChallengeRewardPopup>(), Read<ImagePopup>() is null));
        // The count stays 10 after the reward, but nothing waits any more, so the first step is
        // taken off and 0/15 is left. A refusal keeps 10/10 and the popup, ready for another try.
        Assert.Equal(isDone ? "0/15" : "10/10", Words(Gauge, "Bar"));
    }

    [Fact]
    public void A_star_leads_to_its_popup_and_back()
    {
        StageManager.ExtraStageInfo = Stars(30, 17);
        // Taken before the backend is replaced, so that calls for the balance get the data already
        // loaded; other calls succeed with an empty body.
        var balance = StageManager.BalanceInfo;
        Backend.Answer = call => new Answer(200, call.Path.Contains("balance") ? balance : null);
        UIManager.ShowUI<HomeChallengeMain>();
        // Two clicks lead to the first page, where no star sleeps; one click right then shows 16
        // to 30.
        List.OnClickLeft();
        List.OnClickLeft();
        Assert.Equal("", Asleep());
        List.OnClickRight();
        Assert.Equal("17", Asleep());
        Wait(0.7f);
        // The page begins with 16, so index 1 is stage 17.
        Host.Tap(List.Object.FindAll<HomeChallengeListItem>()[1].Object);
        Assert.True(Host.StepUntil(UIManager.IsActivated<HomeChallengeEntryPopup>));
        var popup = UIManager.GetUI<HomeChallengeEntryPopup>()!;
        Assert.Equal((17, PBStageType.Extra, true), (StageManager.GetStageNum(), StageManager.GetStageType(), Gauge.IsActive));

        // The character list hides popup, gauge and list together, and closing it must bring all
        // three back. Closing the entry popup afterwards takes the gauge along but leaves the
        // list.
        popup.OnClickChangeCharacter();
        Assert.Equal((false, false, false), (popup.IsActive, Gauge.IsActive, List.IsActive));
        UIManager.GetUI<HomeCharacterList>()!.OnClickClose();
        Assert.Equal((true, true, true), (popup.IsActive, Gauge.IsActive, List.IsActive));
        popup.OnClickClose();
        Assert.Equal((false, false, true), (popup.IsActive, Gauge.IsActive, List.IsActive));
    }

    /// <summary>
    /// The first number is the highest open stage; the others are those among them still to be
    /// finished.
    /// </summary>
    private static PBExtraStageResponse Stars(int open, params int[] asleep) =>
        new() { UserExtraStageMax = open, ExtraStageList = { asleep.Select(no => new PBExtraStage { StageNo = no }) } };

    /// <summary>
    /// Reads the stars of the page that is shown, as numbers parted by spaces; an empty text means
    /// that none is unfinished.
    /// </summary>
    private static string Asleep() =>
        string.Join(' ', List.Object.FindAll<HomeChallengeListItem>().Where(star => !star.IsCompleted).Select(star => star.StageNo));
}
