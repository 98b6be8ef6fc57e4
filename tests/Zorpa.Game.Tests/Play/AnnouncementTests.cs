/*
 * Checks the words on the panel that announces a stage's goals, and how long it stays. Each test
 * chooses a sample stage, opens InGameMissionUI and counts host steps: after 175 it must still be
 * there, after 185 no longer.
 */
namespace Zorpa.Tests;

public sealed class AnnouncementTests : ScreenTest
{
    private static string Words => string.Join(", ", UIManager.GetUI<InGameMissionUI>()!.Object.FindAll<Text>().Select(text => text.Value));

    /// <summary>
    /// The goals are 12 and 3 in every row, but a boss shows its life instead, and stage 1 shows
    /// neither.
    /// </summary>
    [Theory]
    [InlineData(7, GameMode.MAIN, "12, 3, Mission")]
    [InlineData(7, GameMode.PACKMAN, "Be done before the board is eaten up!, 12, 3, Mission")]
    [InlineData(7, GameMode.BOSS, "Drive it off before it reaches the pot!, 100%, Mission")]
    [InlineData(1, GameMode.MAIN, "Pop bubbles and catch all the coins you can!, Coin rush!")]
    public void It_tells_what_the_stage_is_about_and_goes(int stage, GameMode mode, string words)
    {
        SampleStage.Choose(stage, mode: mode, goals: [("Wenri", 12), ("Leaf", 3)]);
        UIManager.ShowUI<InGameMissionUI>();
        Assert.Equal(words, Words);
        Host.Step(175);
        Assert.True(UIManager.IsActivated<InGameMissionUI>());
        Host.Step(10);
        Assert.False(UIManager.IsActivated<InGameMissionUI>());
    }

    [Fact]
    public void Opened_again_it_shows_only_the_new_goals_for_its_whole_time()
    {
        SampleStage.Choose(7, goals: [("Wenri", 12), ("Leaf", 3)]);
        UIManager.ShowUI<InGameMissionUI>();
        Host.Step(120);
        UIManager.CloseUI<InGameMissionUI>();
        // Takes away the goal of 12. If a label of the first opening were left over, Words would
        // still contain it.
        StageManager.BalanceInfo!.StageGoalList.RemoveAt(0);
        UIManager.ShowUI<InGameMissionUI>();
        // 120 steps before and 120 now make 240, more than the panel's whole time. It is still
        // open only if closing it also ended the first countdown.
        Host.Step(120);
        Assert.Equal((true, "3, Mission"), (UIManager.IsActivated<InGameMissionUI>(), Words));
    }

    [Fact]
    public void A_pause_interrupts_it_and_doesnt_begin_it_anew()
    {
        SampleStage.Choose(7, goals: ("Wenri", 12));
        UIManager.ShowUI<InGameMissionUI>();
        Host.Step(120);
        UIManager.PushState();
        Host.Clock.Scale = 0;
        // These 120 steps must not count. Without them it is 120 + 55 = 175, still open, and 10
        // more close it, just as without a pause.
        Host.Step(120);
        UIManager.PopState();
        Host.Clock.Scale = 1;
        Host.Step(55);
        Assert.True(UIManager.IsActivated<InGameMissionUI>());
        Host.Step(10);
        Assert.False(UIManager.IsActivated<InGameMissionUI>());
    }
}
