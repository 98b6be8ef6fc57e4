/*
 * Drives the map of an episode's stages with made-up server content and simulated taps. The map
 * tests call Publish, which puts a stage list into EventManager.EventInfo, and then Open, which
 * sets the player's progress and shows the map, so that both are in place when it appears. Seen
 * turns the items into one line of text to compare. The last two tests come from other screens
 * instead: the entry popup and the news of an episode.
 */
using PB.Content;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>How far the player has come on the way of an episode.</summary>
public sealed class StageProgressTests : StageEndTest
{
    private static HomeStageProgress Map => UIManager.GetUI<HomeStageProgress>()!;

    [Fact]
    public void Stages_ahead_tell_what_is_special_about_them()
    {
        // Stage 17 is a boss too, but it lies behind the player, so its mode and difficulty must
        // give way to "won".
        Publish(15, stage => (stage.GameMode, stage.Difficulty) = stage.StageNo switch
        {
            17 => ((int)GameMode.BOSS, 2),
            19 => ((int)GameMode.MAIN, 1),
            20 => ((int)GameMode.BOSS, 2),
            _ => (0, 0),
        });
        Open(next: 18);
        // The difficulty counts from zero: 1 reads "x2", 2 reads "x3", and 0 shows nothing.
        Assert.Equal("won won 18! 19x2 bossx3 21 22 23 24 25 26 27 28 29 30", Seen());
    }

    [Fact]
    public void There_are_as_many_as_the_server_publishes()
    {
        Publish(4);
        Open(next: 16);
        Assert.Equal("16! 17 18 19", Seen());
    }

    [Fact]
    public void Two_quick_taps_close_it_once_after_it_rolled_up()
    {
        Publish(15);
        Open(next: 18);
        var closed = 0;
        Map.OnCloseUICallback = () => closed++;
        // Both taps fall within 0.2 seconds, while the map is still rolling up, so it must be
        // active and the callback not yet called.
        for (var i = 0; i < 2; i++)
        {
            Map.OnClickClose();
            Wait(0.1f);
        }
        Assert.Equal((true, 0), (Map.IsActive, closed));
        Wait(0.5f);
        Assert.Equal((false, 1), (Map.IsActive, closed));
    }

    [Fact]
    public void The_stage_that_comes_next_leads_to_its_popup()
    {
        Publish(15);
        Open(next: 18);
        Wait(0.5f);
        // The items start at stage 16, so index 3 is stage 19, which is still ahead and does
        // nothing, and index 2 is stage 18, the next one.
        Host.Tap(Map.Object.FindAll<HomeStageProgressItem>()[3].Object);
        Wait(0.5f);
        Assert.True(Map.IsActive);
        Host.Tap(Map.Object.FindAll<HomeStageProgressItem>()[2].Object);
        Wait(0.5f);
        Assert.False(Map.IsActive);
    }

    /// <summary>Over the popup of a stage in the town, but not for those who still learn.</summary>
    [Fact]
    public void It_opens_once_by_itself()
    {
        Enter(Scene.HOME_SCENE);
        UIManager.OnLoadHome();
        // Stage 3 is too early, the first visit to stage 4 opens the map, and the second visit to
        // it doesn't.
        Assert.Equal([false, true, false], new[] { 3, 4, 4 }.Select(stage =>
        {
            SampleStage.Choose(stage);
            UIManager.ShowUI<HomeEntryPopup>();
            var isOpen = UIManager.IsActivated<HomeStageProgress>();
            UIManager.CloseAll();
            return isOpen;
        }));
    }

    [Theory]
    [InlineData(16, "Let's explore!", true)]
    [InlineData(46, "OK", false)]
    public void A_new_episode_leads_to_its_first_stage(int next, string button, bool leadsOn)
    {
        Backend.Answer = call => new Answer(200, call.Path.Contains("balance")
            ? new PBGetStageBalanceResponse { StageBalance = new PBStageBalance { StageNo = next } }
            : null);
        // The last stage is 45, so 16 can be played, while 46 lies beyond the end and the button
        // only closes the news.
        EventManager.EventInfo = new PBContentResponse
        {
            GameConfig = new PBGameConfig { Entry = { new PBGameConfigEntry { Key = "MAX_STAGE_NO", Value = "45" } } },
        };
        (AppDirector.Player!.MaxStageNo, AppDirector.Player.NextMainStageNo) = (next - 1, next);
        var news = UIManager.ShowUI<HomeNewEpisode>()!;
        Assert.Equal(button, Words(news, "Ok"));
        Click(news, "Ok");
        Wait(0.5f);
        Assert.Equal((false, leadsOn, leadsOn), (news.IsActive, UIManager.IsActivated<HomeEntryPopup>(), UIManager.IsActivated<HomeStageProgress>()));
    }

    private static void Publish(int count, Action<PBStageMaster>? change = null)
    {
        // Numbers run from 16 up to 15 + count, so a count of 15 ends at stage 30.
        var stages = Enumerable.Range(16, count).Select(no => new PBStageMaster { StageNo = no }).ToList();
        foreach (var stage in stages) change?.Invoke(stage);
        EventManager.EventInfo = new PBContentResponse { StageContent = new PBStageContent { StageMaster = { stages } } };
    }

    private static void Open(int next)
    {
        (AppDirector.Player!.MaxStageNo, AppDirector.Player.NextMainStageNo) = (next - 1, next);
        UIManager.ShowUI<HomeStageProgress>();
    }

    /// <summary>What a player sees along the way; the next stage stands out.</summary>
    private static string Seen() => string.Join(' ', Map.Object.FindAll<HomeStageProgressItem>().Select(item =>
        Words(item, "Clear") is not null
            ? "won"
            : (Words(item, "Mode") is null ? Words(item, "Number") : "boss")
            + (Words(item, "Current") is null ? "" : "!")
            + Words(item, "Difficulty")));
}
