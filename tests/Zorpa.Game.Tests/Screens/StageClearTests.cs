/*
 * Follows the popup shown after a won stage: its animation, the ways it offers onward, and the
 * feats, presents and questions that come in between. Tests choose a stage and fill RewardStorage
 * before ShowUI, then use Wait to reach a given moment of the animation. Backend.Answer plays the
 * server, and Backend.Paths tells whether a press really asked for something. Ways and Words
 * reduce the screen to short strings, where null means that a part can't be seen.
 */
using PB.Enum;
using PB.Stage;

namespace Zorpa.Tests;

public sealed class StageClearTests : StageEndTest
{
    /// <summary>
    /// Reaches the game as MAX_STAGE_NO; a win at this stage must offer no Next.
    /// </summary>
    private const int LastStage = 47;

    /// <summary>
    /// Names the visible buttons in the fixed order of the array, and gives an empty string when
    /// there are none. A visible part without a text yields "", so the test is for null and not for
    /// emptiness.
    /// </summary>
    private static string Ways(StageClearPopup result) =>
        string.Join(' ', new[] { "Home", "Next", "Stop", "Go", "Complete" }.Where(way => Words(result, way) is not null));

    [Fact]
    public void Coins_climb_to_what_was_earned_and_no_stars_are_no_sight()
    {
        RewardStorage.AddReward("coin", 100);
        var result = UIManager.ShowUI<StageClearPopup>()!;
        // The waits add up: at 0.33 s the panel isn't there yet, at 0.48 s the count is on its
        // way, and at 0.68 s it has reached 100.
        Wait(0.33f);
        Assert.Null(Words(result, "Panel"));
        Wait(0.15f);
        Assert.InRange(int.Parse(Words(result, "Coins")!), 1, 99);
        Wait(0.2f);
        Assert.Equal(("100", null), (Words(result, "Coins"), Words(result, "Stars")));
    }

    [Fact]
    public void The_friend_comes_with_the_scene_and_not_before_it()
    {
        var empty = SeenInTheMiddle();
        UIManager.ShowUI<StageClearPopup>();
        // Taken right after ShowUI with no step between, so a friend drawn ahead of the scene
        // would already change this pixel.
        Assert.Equal(empty, SeenInTheMiddle());
        Wait(0.5f);
        Assert.NotEqual(empty, SeenInTheMiddle());

        Colour SeenInTheMiddle() => Host.Picture()[320, 568];
    }

    /// <summary>
    /// Only the MAIN mode of a main stage can offer Next; other modes leave just Home, while Extra
    /// and Limit stages end with Complete. The bonus goes by difficulty: none for NORMAL, X2 for
    /// HARD, X3 for VERYHARD.
    /// </summary>
    [Theory]
    [InlineData(14, PBStageType.Main, GameMode.MAIN, GameDifficulty.NORMAL, "Home Next", null)]
    [InlineData(15, PBStageType.Main, GameMode.MAIN, GameDifficulty.NORMAL, "Home", null)]
    [InlineData(LastStage, PBStageType.Main, GameMode.MAIN, GameDifficulty.NORMAL, "Home", null)]
    [InlineData(14, PBStageType.Main, GameMode.PACKMAN, GameDifficulty.HARD, "Home", "X2")]
    [InlineData(14, PBStageType.Main, GameMode.BOSS, GameDifficulty.VERYHARD, "Home", "X3")]
    [InlineData(14, PBStageType.Extra, GameMode.MAIN, GameDifficulty.VERYHARD, "Complete", "X3")]
    [InlineData(14, PBStageType.Limit, GameMode.MAIN, GameDifficulty.NORMAL, "Complete", null)]
    public void Each_kind_of_stage_leads_on_in_its_own_way(int no, PBStageType type, GameMode mode, GameDifficulty difficulty, string ways, string? bonus)
    {
        EventManager.EventInfo = new PB.Content.PBContentResponse
        {
            GameConfig = new PB.Content.PBGameConfig { Entry = { new PB.Content.PBGameConfigEntry { Key = "MAX_STAGE_NO", Value = $"{LastStage}" } } },
        };
        SampleStage.Choose(no, type, mode, difficulty);
        RewardStorage.AddReward("coin", 1);
        var result = UIManager.ShowUI<StageClearPopup>()!;
        // By now the next stage is the current one.
        if (type == PBStageType.Main) StageManager.SetStageInfo(no + 1);
        Wait(1);
        // The popup must go by the stage that was won: 14 keeps its Next although 15, which offers
        // none, is the current stage by now.
        Assert.Equal((ways, bonus), (Ways(result), Words(result, "Bonus")));
    }

    /// <summary>Whoever only came nearer to it isn't held up.</summary>
    [Theory]
    [InlineData(19, false)]
    [InlineData(20, true)]
    [InlineData(21, true)]
    public void A_feat_that_the_stage_completed_is_told_once_on_the_way_on(int stages, bool isTold)
    {
        SampleFeats.Begin(SampleFeats.Feats, 18, 290);
        UserAchievement.UpdateClearAchievement([SampleFeats.Record(SampleFeats.Feats, stages, 362), SampleFeats.Record(SampleFeats.Card, 0, 11)]);
        // The refusal keeps the result popup in place, so Next can be pressed again further down.
        Backend.Answer = _ => new Answer(400, new PB.Common.PBFailResponse { ErrorCode = 1 });
        var result = UIManager.ShowUI<StageClearPopup>()!;
        result.OnClickNext();
        Wait(0.5f);
        // Exactly one of the two happens: the feats are shown, or the next stage is asked for at
        // once. The feat needs 20 stages, so 19 goes straight on.
        Assert.Equal((isTold, !isTold), (UIManager.IsActivated<AchievementClearPopup>(), GoesOn()));
        if (!isTold) return;
        var feats = UIManager.GetUI<AchievementClearPopup>()!;
        // Each row gives the progress before and after. The first stops at its goal, so 21 stages
        // read "18 20" just as 20 do; the others moved without being completed.
        Assert.Equal(
            ["Clear 20 stages 18 20", "Pop 500 bubbles: Gavri 290 362", "Set off 30 bombs 0 11"],
            feats.Object.FindAll<AchievementClearItem>().Select(row => string.Join(' ', row.Object.FindAll<Text>().Select(text => text.Value))));
        Click(feats, "Ok");
        Wait(0.5f);
        Assert.True(GoesOn());
        // Clears the recorded paths, so the next check needs a new request and shows that the
        // feats don't hold up a second press.
        Backend.Forget();
        result.OnClickNext();
        Wait(0.5f);
        Assert.True(GoesOn());

        bool GoesOn() => Backend.Paths.Any(path => path.Contains("stage/balance"));
    }

    [Fact]
    public void The_present_for_an_episode_comes_before_the_way_home()
    {
        var result = StageClearPopup.Sample.Episode();
        Wait(1.6f);
        result.OnClickTown();
        // While the present is still to come there is no button, and asking for the town neither
        // leaves nor brings it forward.
        Assert.Equal(("", false), (Ways(result), UIManager.IsActivated<StageClearRewardPopup>()));
        Wait(0.2f);
        var present = UIManager.GetUI<StageClearRewardPopup>()!;
        Assert.Equal("X5", Words(present, "Count"));
        Assert.Contains("Rubies", Words(present, "Description"));
        present.OnClickClose();
        Assert.Equal("Home", Ways(result));
    }

    [Fact]
    public void The_present_waits_until_a_question_is_answered()
    {
        SampleStage.Choose(15);
        RewardStorage.AddEpisodeReward("ruby", 5);
        UIManager.ShowUI<StageClearPopup>();
        var question = Dialogue.Show<BaseDialogue>(null)!;
        // Well beyond the 1.8 s within which the present appears in the test above, so it is the
        // question that holds it back.
        Wait(3);
        Assert.False(UIManager.IsActivated<StageClearRewardPopup>());
        question.OnClickCancel();
        Wait(0.2f);
        Assert.True(UIManager.IsActivated<StageClearRewardPopup>());
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData("https://store.invalid/zorpa", true)]
    public void A_review_is_asked_for_where_there_is_a_store(string? store, bool isAsked)
    {
        var opened = new List<Uri>();
        Host.Web.Shown += opened.Add;
        SampleStage.Choose(15);
        // The store address is in place only while the popup is being shown, so the question has
        // to be raised in that time.
        using (new Surroundings(store, "ZORPA_STOREPAGE")) UIManager.ShowUI<StageClearPopup>();
        // Without a store there is no question, and the list of opened pages stays empty.
        Host.Scenes.Find<BaseDialogue>()?.OnClickOk();
        Assert.Equal(isAsked ? [store!] : [], opened.Select(page => page.OriginalString));
    }

    [Fact]
    public void Next_is_asked_for_once_and_again_when_it_failed()
    {
        var result = UIManager.ShowUI<StageClearPopup>()!;
        Backend.Answer = _ => new Answer(400, new PB.Common.PBFailResponse { ErrorCode = 1 });
        result.OnClickNext();
        // Pressed again before the first request is answered; only one may be sent.
        result.OnClickNext();
        Wait(0.5f);
        Assert.Single(Backend.Paths, path => path.Contains("stage/balance"));
        Assert.True(UIManager.IsActivated<StageClearPopup>() && !UIManager.IsActivated<HomeEntryPopup>());

        Backend.Answer = _ => new Answer(200, new PBGetStageBalanceResponse { StageBalance = new PBStageBalance { StageNo = 13 } });
        // The same button works after the failure, so the lock against double presses must be
        // released when a request fails.
        result.OnClickNext();
        Wait(0.5f);
        Assert.True(UIManager.IsActivated<HomeEntryPopup>());
        // The ways are hidden while the entry popup is up and return when it closes.
        Assert.Equal("", Ways(result));
        UIManager.GetUI<HomeEntryPopup>()!.OnClickClose();
        Assert.Equal("Home Next", Ways(result));
    }

    [Fact]
    public void Who_stops_climbing_is_asked_first_and_then_takes_the_prize()
    {
        var result = StageClearPopup.Sample.Ladder();
        Assert.Equal(("Stop Go", "X200"), (Ways(result), Words(result, "Prize")));
        // The next step can't be had now, and is not what the prize is for.
        Backend.Answer = _ => new Answer(400, new PB.Common.PBFailResponse { ErrorCode = 1 });
        Click(result, "Go");
        Wait(0.5f);
        // The refused step must not count; the sequence stays at 2.
        Assert.Equal(2, StageManager.GetAchievementSeq());
        Backend.Answer = _ => new Answer(200);
        Click(result, "Stop");
        Wait(0.5f);
        // Stop has only raised the question so far; the reward is asked for after its Ok.
        Assert.DoesNotContain("/api/event/gostop/reward/7/1", Backend.Paths);
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Wait(0.5f);
        Assert.Contains("/api/event/gostop/reward/7/1", Backend.Paths);
        Assert.False(result.IsActive);
    }

    [Theory]
    [InlineData(1, 3.1f, false)]
    [InlineData(2, 2.9f, false)]
    [InlineData(2, 3.1f, true)]
    public void The_bonus_can_be_skipped_after_three_seconds_but_not_while_the_game_is_taught(int stage, float after, bool isSkipped)
    {
        SampleStage.Choose(stage);
        // What the last win had begun ended with its banner.
        UIManager.ShowUI<StageClear>();
        // The first banner runs for a second and is closed. Had its timer gone on, the second
        // banner would pass three seconds after about two, and the row with 2.9 s would wrongly be
        // skippable.
        Wait(1);
        UIManager.CloseUI<StageClear>();
        var banner = UIManager.ShowUI<StageClear>()!;
        Wait(after);
        Click(banner, "Skip");
        Assert.Equal(isSkipped, Game.Cycle.IsClearCycleSkipped());
        Wait(0.1f);
        Assert.Equal(isSkipped, UIManager.IsActivated<StageClearPopup>());
    }
}
