namespace Zorpa.Tests;

public sealed class RewardTests : PlayerTest
{
    private const string TimeItem = RewardChecker.CHURROS_TIME;

    private int _received;

    public RewardTests()
    {
        var downloads = new Downloads();
        downloads.Add("ui", [], ("Home_P_TimeItem", "<template name='Home_P_TimeItem'><HomeReceiveTimeItemPopup/></template>"));
        downloads.End();
        UIManager.OnLoadIntro();
    }

    private static HomeReceiveTimeItemPopup Popup => UIManager.GetUI<HomeReceiveTimeItemPopup>()!;

    [Fact]
    public void Rewards_add_up_until_they_were_shown()
    {
        RewardStorage.AddReward("coin", 100);
        RewardStorage.AddReward("ruby", 1);
        RewardStorage.AddReward("coin", 100);
        RewardStorage.AddEpisodeReward("star", 1);
        RewardStorage.AddMigrationReward("star", 2);
        Assert.Equal([("coin", 200), ("ruby", 1)], RewardStorage.Reward.Select(reward => (reward.Key, reward.Value)));
        Assert.Equal((0, "ruby", null), (RewardStorage.GetRewardCount("star"), RewardStorage.GetRewardId(ItemType.RUBY), RewardStorage.GetRewardId(ItemType.STAR)));

        RewardStorage.ClearMigrationReward();
        Assert.Equal((2, true, 0), (RewardStorage.Reward.Count, RewardStorage.HasEpisodeReward, RewardStorage.MigrationRewardInfo.Count));
        RewardStorage.ClearReward();
        Assert.Equal((0, false), (RewardStorage.Reward.Count, RewardStorage.HasEpisodeReward));
    }

    [Fact]
    public void Only_what_runs_out_is_asked_about()
    {
        RewardChecker.CheckTimeItemRewardOnReceive("ruby", 1, Receive);
        RewardChecker.CheckTimeItemRewardOnReceive("nobody_knows_this", 1, Receive);
        Assert.Equal(2, _received);

        RewardChecker.CheckTimeItemRewardOnReceive(TimeItem, 30, Receive);
        Assert.Equal(2, _received);
        Popup.ReceiveAction!();
        Assert.Equal(3, _received);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_still_works_counts_down_while_the_player_thinks_about_more(bool isTaken)
    {
        Localizator.PreInit();
        Player.AddItems(TimeItem, 10);
        RewardChecker.CheckTimeItemRewardOnReceive(TimeItem, 30, Receive);
        Assert.Contains("10:00", Popup.Description);
        Sleep(TimeSpan.FromMinutes(1));
        Assert.Contains("08:59", Popup.Description);

        (isTaken ? Popup.ReceiveAction! : Popup.OnCloseUICallback!)();
        Sleep(TimeSpan.FromMinutes(1));
        Assert.Contains("08:59", Popup.Description);
        Assert.Equal(isTaken ? 1 : 0, _received);
    }

    private void Receive() => _received++;
}
