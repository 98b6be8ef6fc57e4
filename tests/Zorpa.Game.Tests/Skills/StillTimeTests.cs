/*
 * Plays stages as the visitor istel_skater and checks what holds while the phase is TimeStop: the
 * clock, the frost, the count of balls, the boss and the board. Tests start through Stop, which
 * enters a stage, taps the medal and returns once time stands still and shots can be made again;
 * the preview test enters with the usual visitor and opens a SkillPreviewGame instead. From there
 * they shoot, tap or step, and read the result from the static Game and the scenes. Sixty steps
 * make a second, so the numbers given to Host.Step are lengths of time.
 */
namespace Zorpa.Tests;

/// <summary>What may happen while Skater Istel has stopped the time.</summary>
public sealed class StillTimeTests : StageSkillTest
{
    private static int Balls => Game.Shooter.GetRemainTurn();

    private static bool IsStill => Visitor.GetCurrentPhaseType() == SkillPhaseType.TimeStop;

    private bool IsClockSeen => Host.Scenes.Find<InGameSkillTimer>().Exists();

    private bool IsFrostSeen => Host.Scenes.FindNamed("Ingame_FrostFX(Clone)").Exists();

    [Theory]
    [InlineData("a pause")]
    [InlineData("a pause, and the thought of a new start")]
    [InlineData("a hammer")]
    public void Time_that_the_player_cannot_use_does_not_count(string what)
    {
        // Stop returns as soon as the phase has begun; one more second lets the stage settle
        // before it is interrupted.
        Stop("main/12");
        Host.Step(60);
        switch (what)
        {
            case "a hammer":
                var hammer = Game.IngameItem.GetItem(InGameItemType.HAMMER)!;
                // The hammer has to be in the inventory before UseItem is called, so the player is
                // given one.
                AppDirector.Player!.Inventory.SetItem(hammer.GetId(), 1);
                Util.Run(hammer.UseItem());
                break;
            default:
                UIManager.GetUI<InGameTopBg>()!.OnClickPause();
                // Both pauses come through here. For the second, the restart is clicked on top of
                // the open pause but not confirmed, so the stage goes on existing behind it.
                if (what != "a pause") UIManager.GetUI<InGamePause>()!.OnClickRestart();
                break;
        }
        // Twenty seconds go by with the popup or the hammer open. Phase, clock and frost are
        // checked together, since one of them could end without the others.
        Host.Step(20 * 60);
        Assert.True(IsStill && IsClockSeen && IsFrostSeen);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_stage_that_ends_meanwhile_has_its_time_back_and_as_many_balls_as_before(bool isWon)
    {
        Stop();
        Shoot();
        // Read after the free shot, so that the comparison below concerns the end of the stage and
        // not the shot.
        var balls = Balls;
        if (isWon) Game.Cycle.GoWin();
        else Game.Cycle.GoLose();
        Host.Step(5);
        Assert.Equal(balls, Balls);
        // With the five steps above this makes 120, so two seconds after the end the phase, the
        // clock and the frost must be gone.
        Host.Step(115);
        Assert.Equal((false, false, false), (IsStill, IsClockSeen, IsFrostSeen));
        // Ten more seconds give late callbacks of the ended skill the chance to log an error.
        Host.Step(600);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_free_ball_alarms_nobody_and_the_last_one_is_enough_for_many_shots()
    {
        Stop();
        // Leaves exactly 6 whatever the stage gives: with 30 balls, 24 are taken. The free shot
        // must keep the 6 and not bring up the warning.
        Game.Shooter.SubtractBallCount(Balls - 6);
        Shoot();
        Assert.Equal((6, false), (Balls, UIManager.IsActivated<InGameBubbleImpendence>()));
        // From 6 to 1. Four shots follow with that single ball, and it must still be there
        // afterwards.
        Game.Shooter.SubtractBallCount(5);
        for (var i = 0; i < 4; i++) Shoot();
        Assert.Equal((1, true), (Balls, IsStill));

        // Something else has taken it, and nobody can use the rest of the time.
        Game.Shooter.SubtractBallCount(1);
        // With 0 balls left the stage has to reach the continue, and the stillness must be over by
        // then although its seconds were not used up.
        Shot.Make();
        Assert.True(Host.StepUntil(Game.Cycle.IsContinue));
        Assert.Equal((false, false), (IsStill, IsFrostSeen));
    }

    [Fact]
    public void No_tap_of_a_quick_player_is_lost()
    {
        Stop();
        // The cells are chosen before the first tap, because the shots change which cells are
        // shootable.
        List<Cell> targets = [.. Game.Grid.GetCellList().Where(cell => cell.IsShootable()).Take(6)];
        foreach (var target in targets)
        {
            // No ball has its colour, so none is refused.
            target.PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.MiniBomb));
            Host.Tap(Camera.Main!.WorldToScreen(target.Transform.Position));
            // Less than half a second between taps, so a tap may come while an earlier ball is
            // still on its way.
            Host.Step(25);
        }
        // An awaited shot alone is not enough: a selected cell would mean that a tap is still
        // waiting for its ball.
        Assert.True(Host.StepUntil(() => Game.Cycle.IsShotAwaited && !Game.Shooter.SelectedCell.Exists()));
        // A thrown ball comes to lie on top of the bomb, so a cell that still answers MiniBomb was
        // never hit.
        Assert.All(targets, target => Assert.Equal(BubbleType.Normal, target.BubbleType));
    }

    [Fact]
    public void The_skill_cannot_be_cast_again_meanwhile_and_a_clock_that_is_wound_up_again_has_all_its_time()
    {
        Stop();
        // The second cast is asked for directly, without the medal. Seven seconds later no skill
        // cycle may be running, and the first stillness must go on.
        Visitor.UseCharacterSkill();
        Host.Step(7 * 60);
        Assert.Equal((false, true), (Game.Cycle.IsSkillCycle(), IsStill));
        // The new 8 seconds count from here. After 7 of them time must still stand, though more
        // than 14 have passed since the first cast.
        Visitor.StartTimePhase(8, SkillPhaseType.TimeStop);
        Host.Step(7 * 60);
        Assert.True(IsStill && IsClockSeen);
    }

    [Fact]
    public void A_shot_in_the_last_moment_is_free()
    {
        Stop();
        var balls = Balls;
        // Half a second is 30 steps, so the shots fall from three steps before the end of the
        // phase to two after it. The balls are read once before the loop, so a ball lost in any
        // round shows.
        for (var steps = 27; steps < 33; steps++)
        {
            Visitor.StartTimePhase(0.5f, SkillPhaseType.TimeStop);
            Host.Step(steps);
            Shot.Make();
            Assert.True(Host.StepUntil(() => !IsStill && Game.Cycle.IsShotAwaited));
            Assert.Equal(balls, Balls);
            Visitor.GoNextPhase();
        }
    }

    [Fact]
    public void A_boss_waits_and_no_balls_are_counted_where_they_have_no_end()
    {
        Stop("main/30");
        var boss = Host.Scenes.Find<Snake>()!;
        var place = boss.Transform.Position;
        for (var i = 0; i < 3; i++) Shoot();
        // Shoot itself accepts one ball less, so the exact 0 is checked here: the count must not
        // fall below it.
        Assert.Equal((Snake.MoveState.SUSPEND, place, 0), (boss.State, boss.Transform.Position, Balls));
        Assert.True(Host.StepUntil(() => !IsStill));
        Shoot();
        Assert.Equal(Snake.MoveState.DOWN, boss.State);
        Assert.Empty(Logged);
    }

    /// <summary>Its balls take their time, which has to suit the seconds of the skill.</summary>
    [Fact]
    public void The_preview_throws_while_time_stands_still_and_lets_everything_pop_at_once()
    {
        Enter();
        Assert.True(SkillPreviewGame.Open("istel_skater"));
        Assert.True(Host.StepUntil(() => Game.Instance is SkillPreviewGame && Game.Character.Exists() && IsStill));
        // Counted as time stops and again as it runs on: nothing may have popped in between. A
        // second later at most half may be left, but not an empty board; of 41 bubbles, 1 to 20.
        var bubbles = Game.Grid.AllBubbles.Count;
        Assert.True(Host.StepUntil(() => !IsStill));
        Assert.Equal(bubbles, Game.Grid.AllBubbles.Count);
        Host.Step(60);
        Assert.InRange(Game.Grid.AllBubbles.Count, 1, bubbles / 2);
        Assert.Empty(Logged);
    }

    /// <summary>Jelly would spread after each, and towers would switch their beams on and off.</summary>
    [Theory]
    [InlineData("main/22")]
    [InlineData("main/32")]
    public void Free_shots_are_no_turns_for_what_lies_on_the_board(string stage)
    {
        Stop(stage);
        var (jelly, beams) = (Jelly(), Beams());
        // On a stage with neither jelly nor beams the comparisons below would prove nothing.
        Assert.True(jelly + beams > 0);
        for (var i = 0; i < 4; i++)
        {
            Shoot();
            Assert.Equal((jelly, beams), (Jelly(), Beams()));
        }
        Assert.True(Host.StepUntil(() => !IsStill));
        for (var i = 0; i < 2; i++) Shoot();
        // The pairs differ as soon as one of the two counts does, so a stage needs only jelly or
        // only towers.
        Assert.NotEqual((jelly, beams), (Jelly(), Beams()));

        static int Jelly() => Game.Grid.GetBubbleByType(BubbleType.Jelly).Count;
        int Beams() => Host.Scenes.FindAll<ElectronicTowerEffect>().Count;
    }

    /// <summary>
    /// Offer is called without actions, which keeps the visitor's own and merely drops the
    /// conditions. The phase can begin while the skill cycle is still running, so both are awaited;
    /// otherwise the first shot of a test might come too early.
    /// </summary>
    private void Stop(string stage = "main/5")
    {
        Enter("istel_skater", stage);
        Offer();
        Tap();
        Assert.True(Host.StepUntil(() => IsStill && Game.Cycle.IsGameCycle()), string.Join('\n', Logged));
    }
}
