/*
 * Covers the store of rewards waiting to be shown and the question asked before a time item is
 * received. RewardStorage keeps ordinary, episode and migration rewards apart. RewardChecker
 * either calls back at once or opens HomeReceiveTimeItemPopup, whose OK button calls back later;
 * _received counts the callbacks.
 */
namespace Zorpa.Tests;

public sealed class RewardTests : PlayerTest
{
    private const string TimeItem = RewardChecker.CHURROS_TIME;

    private int _received;

    /// <summary>
    /// The popup is looked up through UIManager, so the UI has to be loaded before a test starts.
    /// </summary>
    public RewardTests() => UIManager.OnLoadIntro();

    private static HomeReceiveTimeItemPopup Popup => UIManager.GetUI<HomeReceiveTimeItemPopup>()!;

    /// <summary>
    /// Inactive objects are included because the text is also read after the popup has closed.
    /// </summary>
    private static string Question => Popup.Object.FindNamed("Description", withInactive: true)!.Need<Text>().Value;

    [Fact]
    public void Rewards_add_up_until_they_were_shown()
    {
        RewardStorage.AddReward("coin", 100);
        RewardStorage.AddReward("ruby", 1);
        RewardStorage.AddReward("coin", 100);
        RewardStorage.AddEpisodeReward("star", 1);
        RewardStorage.AddMigrationReward("star", 2);
        Assert.Equal([("coin", 200), ("ruby", 1)], RewardStorage.Reward.Select(reward => (reward.Key, reward.Value)));
        // Stars were added as episode and migration rewards, so the ordinary rewards know nothing
        // of them.
        Assert.Equal((0, "ruby", null), (RewardStorage.GetRewardCount("star"), RewardStorage.GetRewardId(ItemType.RUBY), RewardStorage.GetRewardId(ItemType.STAR)));

        RewardStorage.ClearMigrationReward();
        Assert.Equal((2, true, 0), (RewardStorage.Reward.Count, RewardStorage.HasEpisodeReward, RewardStorage.MigrationRewardInfo.Count));
        // ClearReward takes the episode rewards along, whereas ClearMigrationReward left both
        // other kinds alone.
        RewardStorage.ClearReward();
        Assert.Equal((0, false), (RewardStorage.Reward.Count, RewardStorage.HasEpisodeReward));
    }

    [Fact]
    public void Only_what_runs_out_is_asked_about()
    {
        RewardChecker.CheckTimeItemRewardOnReceive("ruby", 1, Receive);
        RewardChecker.CheckTimeItemRewardOnReceive("nobody_knows_this", 1, Receive);
        Assert.Equal(2, _received);

        // The callback of the first question opens the same popup again. If OK closed the popup
        // after calling back, the second question would vanish with the first.
        RewardChecker.CheckTimeItemRewardOnReceive(TimeItem, 30, () => RewardChecker.CheckTimeItemRewardOnReceive(TimeItem, 60, Receive));
        Popup.OnClickOk();
        Assert.Equal((2, true), (_received, Popup.IsActive));
        Popup.OnClickOk();
        Assert.Equal((3, false), (_received, Popup.IsActive));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_still_works_counts_down_while_the_player_thinks_about_more(bool isTaken)
    {
        Localizator.PreInit();
        Player.AddItems(TimeItem, 10);
        RewardChecker.CheckTimeItemRewardOnReceive(TimeItem, 30, Receive);
        Assert.Contains("10:00", Question);
        Sleep(TimeSpan.FromMinutes(1));
        // Sleep passes one minute and then steps one more second: 10:00 - 1:01 = 8:59.
        Assert.Contains("08:59", Question);

        if (isTaken) Popup.OnClickOk();
        else Popup.OnClickClose();
        Sleep(TimeSpan.FromMinutes(1));
        // The text stands still once the popup is closed, whichever button was used.
        Assert.Contains("08:59", Question);
        Assert.Equal(isTaken ? 1 : 0, _received);
    }

    private void Receive() => _received++;
}
