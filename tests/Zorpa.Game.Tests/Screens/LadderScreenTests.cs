/*
 * Opens the stage ladder popup from samples and checks how its seven steps look, which popup tells
 * the outcome, and what a tap sends to the server. Steps reads the animator states in list order,
 * Tap presses a step counted from one, and News names the message or reward popup above the ladder
 * and closes it. Because News closes what it finds, calling it again shows whether the same
 * outcome is told twice.
 */
using PB.Enum;

namespace Zorpa.Tests;

public sealed class LadderScreenTests : StageEndTest
{
    /// <summary>
    /// Two won leave the third step Current. Three won and then stopped put StopText on the third
    /// step, the last one won, and Stop on the four after it.
    /// </summary>
    [Theory]
    [InlineData(0, PBUserAchievementStatus.Progress, GoStopStageState.PROGRESS, "Current Default Default Default Default Default Default", "")]
    [InlineData(2, PBUserAchievementStatus.Progress, GoStopStageState.PROGRESS, "Clear Clear Current Default Default Default Default", "")]
    [InlineData(3, PBUserAchievementStatus.Stop, GoStopStageState.STOP, "Clear Clear StopText Stop Stop Stop Stop", "GetGoodsPopup X600")]
    [InlineData(0, PBUserAchievementStatus.Progress, GoStopStageState.FAIL, "Current Default Default Default Default Default Default", "BaseDialogue")]
    [InlineData(7, PBUserAchievementStatus.Progress, GoStopStageState.PROGRESS, "Clear Clear Clear Clear Clear Clear Clear", "EventEndWithAllRewardPopup X5100")]
    public void It_shows_how_far_the_player_is_and_tells_once_how_that_ended(
        int won, PBUserAchievementStatus status, GoStopStageState outcome, string steps, string news)
    {
        var ladder = GoStopStagePopup.Sample.Open(won, status, outcome);
        Assert.Equal((steps, news), (Steps(ladder), News()));
        // The same event set once more has to keep the steps and bring no second popup; News has
        // closed the first one by now.
        ladder.SetData(GoStopInformation.CurrentGoStopEvent!);
        Assert.Equal((steps, ""), (Steps(ladder), News()));
    }

    [Theory]
    [InlineData(2, PBUserAchievementStatus.Progress, 1, "been here")]
    [InlineData(2, PBUserAchievementStatus.Progress, 4, "One branch after the other")]
    [InlineData(2, PBUserAchievementStatus.Stop, 3, "over for this time")]
    [InlineData(7, PBUserAchievementStatus.AllClear, 7, "the top")]
    public void Only_the_next_step_can_be_played(int won, PBUserAchievementStatus status, int step, string answer)
    {
        Tap(GoStopStagePopup.Sample.Open(won, status), step);
        Assert.Contains(answer, Read<BaseDialogue>());
        Assert.DoesNotContain(Backend.Paths, path => path.Contains("stage/balance"));
    }

    [Fact]
    public void A_step_that_can_t_be_asked_for_now_can_be_tapped_again()
    {
        var ladder = GoStopStagePopup.Sample.Open(won: 2);
        Backend.Answer = _ => new Answer(400, new PB.Common.PBFailResponse { ErrorCode = 1 });
        foreach (var times in new[] { 1, 2 })
        {
            Tap(ladder, 3);
            Wait(2);
            Assert.NotNull(Read<ImagePopup>());
            // The count equals the number of taps, so a refusal is neither repeated by itself nor
            // keeps the step from being asked for again.
            Assert.Equal(times, Backend.Paths.Count(path => path.Contains("stage/balance/GOSTOP/3")));
        }
        ladder.OnClickClose();
        Assert.Null(GoStopInformation.CurrentGoStopEvent);
    }

    [Theory]
    [InlineData(2, PBUserAchievementStatus.Progress, "EventEndPopup X300")]
    [InlineData(2, PBUserAchievementStatus.Stop, "MessageDialogue")]
    [InlineData(0, PBUserAchievementStatus.Progress, "MessageDialogue")]
    public void When_its_time_is_over_it_pays_what_wasn_t_paid_and_the_town_goes_on(int won, PBUserAchievementStatus status, string news)
    {
        // 0.001 hours are 3.6 seconds, which the wait of five seconds outlasts.
        var ladder = GoStopStagePopup.Sample.Open(won, status, hours: 0.001);
        var welcomes = 0;
        ladder.HomeToDoCallback = () => welcomes++;
        Wait(5);
        // The tuple is read from left to right: the callback count is taken while the news is
        // still open, and only then does News close it. That closing is what brings the one
        // welcome below.
        Assert.Equal((false, 0, news), (ladder.IsActive, welcomes, News()));
        Assert.Equal(1, welcomes);
    }

    private static string Steps(GoStopStagePopup ladder) =>
        string.Join(' ', ladder.Object.FindAll<GoStopStageItem>().Select(step => step.Object.Need<Animator>().State));

    private void Tap(GoStopStagePopup ladder, int step)
    {
        // Steps are counted from one, the list from zero.
        ladder.Object.FindAll<GoStopStageItem>()[step - 1].Object.Need<Button>().Click();
        Host.Step();
    }

    /// <summary>What lies above it and what that brings; closes it.</summary>
    private string News()
    {
        // A dialogue is looked for before the reward popups, and its runtime type is returned, so
        // a MessageDialogue found as a BaseDialogue keeps its own name.
        if (Host.Scenes.Find<BaseDialogue>() is { } message)
        {
            message.OnClickOk();
            return message.GetType().Name;
        }
        var popup = new BaseUI?[] { UIManager.GetUI<GetGoodsPopup>(), UIManager.GetUI<EventEndPopup>(), UIManager.GetUI<EventEndWithAllRewardPopup>() }
            .FirstOrDefault(popup => popup is { IsActive: true });
        if (!popup.Exists()) return "";
        var words = popup.Object.FindAll<Text>().Select(text => text.Value).First(text => text.StartsWith('X'));
        popup.OnClickClose();
        return $"{popup.GetType().Name} {words}";
    }
}
