/*
 * Checks the screen of a limited reward: the number left and its marks, the countdown as others
 * take theirs, and the animation of a won stage up to the grand present. The samples open the
 * screen in a given state, and the tests read its texts and animator states while they step the
 * host.
 */
namespace Zorpa.Tests;

public sealed class LimitedScreenTests : StageEndTest
{
    [Theory]
    [InlineData(101, "101", "")]
    [InlineData(100, "100", "HurryUp")]
    [InlineData(0, null, "SoldOut")]
    public void It_tells_how_many_are_left(int left, string? number, string marks)
    {
        // The hurry begins at 100 and not at 101; at zero the number itself is gone and only
        // SoldOut remains.
        var screen = HomeLimitedReward.Sample.Open(won: 0, left);
        Assert.Equal((number, marks), (Words(screen, "Number"), string.Join(' ', new[] { "HurryUp", "SoldOut" }.Where(mark => Words(screen, mark) is not null))));
    }

    [Fact]
    public void Others_take_theirs_before_the_player_s_eyes()
    {
        // This first opening leaves 120 as the number last seen, from which the next one counts
        // down.
        Assert.Equal("120", Words(HomeLimitedReward.Sample.Open(won: 0, left: 120), "Number"));
        var screen = HomeLimitedReward.Sample.Open(won: 0, left: 95);
        var seen = new List<string?>();
        // Thirteen readings go 118, 116 and so on by twos to 96, and the last step takes only one,
        // to end at 95.
        for (var step = 0; step < 13; step++, Host.Step()) seen.Add(Words(screen, "Number"));
        Assert.Equal(["118", "116", "96", "95"], [seen[0], seen[1], seen[^2], seen[^1]]);
    }

    [Fact]
    public void A_won_stage_turns_over_once_and_the_grand_present_follows()
    {
        var screen = HomeLimitedReward.Sample.WonAll();
        Assert.Equal("Default", Last(screen));
        Click(screen, "Close");
        // Whoever was too fast sees it the next time.
        screen = HomeLimitedReward.Sample.WonAll();
        Wait(1.2f);
        Assert.Equal(("Get", true), (Last(screen), screen.IsPlayingCinematic));
        Assert.True(Host.StepUntil(() => UIManager.IsActivated<StageClearRewardPopup>(), 8 * Clock.StepsPerSecond));
        // The last words must not show before the popup of the present has been closed.
        Assert.Null(Words(screen, "Get"));
        UIManager.GetUI<StageClearRewardPopup>()!.OnClickClose();
        Host.Step(2);
        Assert.Equal(("Yours!", false), (Words(screen, "Get"), screen.IsPlayingCinematic));

        Click(screen, "Close");
        Assert.False(HomeLimitedReward.NeedStageRewardCinematicPlay || HomeLimitedReward.ReceivedLimitedReward);
    }

    private static string? Last(HomeLimitedReward screen) => screen.Object.FindAll<HomeLimitedRewardItem>()[^1].Object.Need<Animator>().State;
}
