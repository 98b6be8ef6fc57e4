/*
 * Covers the scene in which the game plays itself, and the statistics it gathers. Open loads the
 * scene and steps until it is there; from then on Game.Instance is the AutoGame, which a test can
 * configure before the first shot. Host.StepUntil drives the game without a tap, and a failed wait
 * reports the name of the cycle that was reached. AutoGame and AutoStatistic keep static values
 * that go on from one game to the next.
 */
using System.Text;

namespace Zorpa.Tests;

public sealed class AutoGameTests : GameTest
{
    /// <summary>
    /// The cast holds only after Open, since it needs the scene's own kind of game.
    /// </summary>
    private static AutoGame Root => (AutoGame)Game.Instance;

    [Fact]
    public void The_scene_plays_by_itself_and_leaves_the_players_settings_alone()
    {
        // A leftover from an earlier run: opening the scene has to set the index back to 0.
        AutoGame.CurrentStudyStageIndex = 3;
        Open();
        Assert.Equal((0, "Assets/Test/ClearFactors/main/3"), (AutoGame.CurrentStudyStageIndex, AutoGame.GetFilePath()));
        Assert.True(Host.StepUntil(() => ((AutoShooter)Game.Shooter).GetUseBallCount() == 3), Game.Cycle.CurrentCycleName);
        Assert.True(Game.StageClear.GetMissionProgress() < 1);
        Assert.True(Setting.IsSoundEnable);
        Host.Scenes.Enter("Elsewhere", []);
        // Leaving the scene must bring the clock back to its normal pace, or later scenes would
        // run at the pace of the test.
        Assert.Equal(1, Host.Clock.Scale);
        Assert.DoesNotContain(Logged, text => !text.StartsWith("UI Not Exist"));
    }

    [Fact]
    public void Who_counts_balls_has_more_than_enough()
    {
        Open();
        Root.AutoGameMode = AutoGame.AutoMode.Statistic;
        Assert.True(Host.StepUntil(() => Game.Cycle.CurrentCycleName == nameof(MainGameManager.WaitForFire)));
        Assert.Equal((99, 0), (Game.Shooter.GetRemainTurn(), ((AutoShooter)Game.Shooter).GetUseBallCount()));
    }

    [Fact]
    public void The_visitor_casts_its_skill_by_itself_when_a_run_wants_that()
    {
        Open();
        Root.UseSkill = true;
        Root.AutoGameMode = AutoGame.AutoMode.Statistic;
        // Being used is not enough: the skill's own cycles must be over too, before the balls are
        // counted.
        Assert.True(Host.StepUntil(() => Game.Character.IsUsed && !Game.Cycle.IsSkillCycle()), Game.Cycle.CurrentCycleName);
        var balls = Game.Shooter.GetRemainTurn();
        // A falling number shows that the game goes on shooting after the skill and does not get
        // stuck.
        Assert.True(Host.StepUntil(() => Game.Shooter.GetRemainTurn() < balls));
        Assert.DoesNotContain(Logged, text => !text.StartsWith("UI Not Exist"));
    }

    /// <summary>No screen waits for somebody between the games.</summary>
    [Fact]
    public void Games_follow_each_other_until_all_stages_are_through()
    {
        // Both stages lie under this one name, so the cleanup can delete the results of the whole
        // run at once.
        const string Run = "test of the run";
        List<string> stages = [$"{Run}/one", $"{Run}/two"];
        try
        {
            Open();
            for (var i = 0; i < stages.Count; i++)
            {
                // Each game has a new Root, so the repeat number and the stages must be set again,
                // once that game is ready to fire.
                Assert.True(Host.StepUntil(() => Game.Cycle.CurrentCycleName == nameof(MainGameManager.WaitForFire)));
                Assert.False(UIManager.IsActivated<BubbleChangeHolder>());
                (Root.RepeatNum, Root.TestStageIdList) = (1, stages);
                Assert.True(Host.StepUntil(() => AutoGame.CurrentStudyStageIndex > i, limit: 600 * Clock.StepsPerSecond), Game.Cycle.CurrentCycleName);
                Assert.StartsWith("Win:", Encoding.UTF8.GetString(AutoGame.ResultsOf(stages[i]).Read("clear.txt")!));
                // The next game has a scene of its own.
                if (i == 0) Host.Step(10);
            }
            Assert.Equal("The test is over. Its results lie in files.", Read<BaseDialogue>());
            Assert.Empty(Logged);
        }
        finally
        {
            Directory.Delete(AutoGame.ResultsOf(Run).Location, recursive: true);
        }
    }

    [Fact]
    public void Every_run_brings_the_same_balls()
    {
        List<string> first = Balls(), second = Balls();
        Assert.Equal(first, second);
        // Guards the comparison above: two runs of nothing but the same ball would be equal too.
        Assert.True(first.Distinct().Count() > 3);

        List<string> Balls()
        {
            Open();
            // The balls are drawn at the same point of both runs, because an earlier draw would
            // shift the order.
            Host.StepUntil(() => Game.Cycle.CurrentCycleName == nameof(MainGameManager.GameStart));
            return [.. Enumerable.Range(0, 12).Select(_ => Game.BubbleFactory.BuildReservedBubble().ID!.BubbleIdStr)];
        }
    }

    [Fact]
    public void Statistics_tell_the_balls_of_won_games()
    {
        // A result of 0 balls is not counted, otherwise the minimum below would be 0 and not 5.
        AutoStatistic.AddResult(0);
        foreach (var balls in new[] { 5, 7, 9 }) AutoStatistic.AddResult(balls);
        Assert.Equal((5, 9), (AutoStatistic.MinBallUse, AutoStatistic.MaxBallUse));
        AutoStatistic.EndTestSession();
        // Without games the rate and the average are 0 instead of a division by zero.
        Assert.Equal("Win:0 Lose:0\nClear Rate: 0%\nAverage UseBallCount: 0", AutoStatistic.ToClearResult());

        foreach (var balls in new[] { 5, 7, 9, 7 }) AutoStatistic.AddResult(balls);
        (AutoStatistic.WinCount, AutoStatistic.LoseCount, AutoStatistic.RepeatCount) = (4, 2, 6);
        // 4 of 6 games are 66.7 percent, cut down to 66. The average is 28 / 4 = 7.
        Assert.Equal("Win:4 Lose:2\nClear Rate: 66%\nAverage UseBallCount: 7", AutoStatistic.ToClearResult());
        // The squared distances from 7 are 4, 0, 4 and 0; divided by all four results they give 2,
        // whose root is 1.4142135.
        Assert.Equal("Test Count:6\n\nAve Ball Usages:7\nDeviation: 1.4142135\nMin: 5 Max:9\n", AutoStatistic.ToStatisticResult());
    }

    private void Open()
    {
        var scene = Host.Scenes.Load(Scene.INGAME_AUTO_SCENE);
        Assert.True(Host.StepUntil(() => scene.IsDone));
    }
}
