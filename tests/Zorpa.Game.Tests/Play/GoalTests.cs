/*
 * Checks how goals are counted, shown and turned into a win. Ask lays the board, creates the goals
 * with their displays and enters the clear manager as an actor; Report then lets something count,
 * and Shown reads the display. The count changes at once, but during play the display follows only
 * when the trail arrives. CheckClear waits for those trails before it decides, so tests compare
 * the two before and after it.
 */
namespace Zorpa.Tests;

public sealed class GoalTests : GoalTest
{
    [Fact]
    public void The_last_goal_wins_with_the_last_ball_once_it_has_been_seen()
    {
        Ask("a   b", ("Wenri", 2), ("Leaf", 1));
        HasBalls = false;
        // This meets the goals exactly: two of two here and one of one below, with no ball left.
        // Being out of balls must not outweigh a win whose trails are still flying.
        Report("Wenri", times: 2);
        Report("Leaf");
        var check = Util.Run(Game.Cycle.Do(Game.Cycle.CheckClear))!;
        // All is counted already, but the display still says 2 and no win is declared.
        Assert.Equal((true, false, "2"), (Goals.IsClear(), Game.Cycle.IsWin(), Shown("Wenri")));

        // Stops at the first arrival. One trail is still to come for this goal, so the win must
        // wait.
        Host.StepUntil(() => Shown("Wenri") != "2");
        Assert.Equal((false, "1"), (Game.Cycle.IsWin(), Shown("Wenri")));
        Host.StepUntil(() => !check.IsRunning);
        Assert.Equal((true, "met", "met"), (Game.Cycle.IsWin(), Shown("Wenri"), Shown("Leaf")));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Without_balls_the_player_may_continue(bool hasBalls, bool isContinue)
    {
        Ask("a   b", ("Wenri", 2));
        // One of two is reported in both rows, so the goal stays open and the balls alone decide.
        // Balls.IsTurnEnded is true when none are left.
        HasBalls = hasBalls;
        Report("Wenri");
        Play(Game.Cycle.Do(Game.Cycle.CheckClear));
        Assert.Equal((isContinue, "1"), (Game.Cycle.IsContinue(), Shown("Wenri")));
    }

    [Fact]
    public void Nothing_that_happens_to_a_trail_holds_the_turn()
    {
        Ask("a   b", ("Wenri", 2));
        var bubble = At(0, 0).Bubble!;
        Goals.UpdateMission("Wenri", MissionTrailColor.None, bubble.Object, delay: 0.3f);
        // The object from which the trail starts is gone before its delay of 0.3 seconds is over,
        // and then the effects are closed too. CheckClear must still end, and the display must
        // still count.
        bubble.Object.DestroyNow();
        Host.Step();
        EffectFactory.Instance.OnCloseGameScene();
        Play(Game.Cycle.Do(Game.Cycle.CheckClear));
        Assert.Equal("1", Shown("Wenri"));
    }

    [Fact]
    public void Whatever_carries_the_name_of_a_goal_counts_when_it_goes()
    {
        Ask("a   b", ("Wenri", 2));
        // Nothing is reported by hand here. The object's name equals the goal, and its removal
        // does the counting.
        new SceneObject("Wenri").Add<BaseOnCellObject>().RemoveSelf(0);
        Play(Game.Cycle.Do(Game.Cycle.CheckClear));
        Assert.Equal("1", Shown("Wenri"));
    }

    [Fact]
    public void What_is_met_or_not_asked_for_is_not_counted()
    {
        Ask("a   b", ("Wenri", 1), ("Pesko", 3));
        // The second one is beyond the goal of 1, so Current stays at 1. Durva is no goal of this
        // stage, and Pesko keeps its 3.
        Report("Wenri", times: 2);
        Report("Durva");
        Host.Step(120);
        Assert.Equal((1, "met", "3"), (Goals.GetChecker("Wenri")!.Current, Shown("Wenri"), Shown("Pesko")));
    }

    [Fact]
    public void After_a_win_only_the_display_goes_on()
    {
        Ask("a   b", ("Wenri", 3));
        Game.Cycle.GoWin();
        Report("Wenri");
        // No step lies between the report and this check: after a win the display changes without
        // waiting for a trail, while the count stays at 0.
        Assert.Equal((0, "2"), (Goals.GetChecker("Wenri")!.Current, Shown("Wenri")));
    }

    [Fact]
    public void Slimes_are_one_goal_and_come_last()
    {
        Signs['l'] = new Unit { OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf }] };
        // Two slime goals of different shapes, 1 + 1, become one goal "Slime" with 2. It is listed
        // behind Wenri, although a slime was asked for first.
        Ask("""
              l   l
            l   l
              l   l
            """, ("Slime_TRIANGLE_2", 1), ("Wenri", 2), ("Slime_RECT_UP_1x2", 1));
        Assert.Equal(("Wenri Slime", "2"), (string.Join(' ', Goals.GetMissions()), Shown("Slime")));
    }

    /// <summary>A candle counts while it burns.</summary>
    [Fact]
    public void What_is_taken_back_is_wanted_again()
    {
        Ask("a   b", ("Candle", 3));
        // Of 3 wanted, taking one back at the start changes nothing, since none is counted yet.
        // Two burn and leave 1, one goes out and makes it 2, and two more meet the goal.
        foreach (var (isLess, shown) in new[] { (true, "3"), (false, "2"), (false, "1"), (true, "2"), (false, "1"), (false, "met") })
        {
            Goals.UpdateMissionWithoutTrail("Candle", delay: 0, decrease: isLess);
            Host.Step(2);
            Assert.Equal(shown, Shown("Candle"));
        }
    }

    [Fact]
    public void A_goal_without_a_display_of_its_own_gets_a_plain_one()
    {
        Ask("a   b", ("Comet", 2));
        Report("Comet");
        Host.Step(120);
        Assert.Equal("1", Shown("Comet"));
        // The log names the display that is missing, while the plain one still counts from 2 to 1.
        Assert.Contains(Logged, text => text.Contains("Comet_Mission"));
    }

    [Fact]
    public void A_stage_that_asks_for_nothing_is_a_mistake_and_no_gift()
    {
        Ask("a   b");
        Play(Game.Cycle.Do(Game.Cycle.CheckClear));
        // In an empty list every goal would count as met, so having no goals must not be taken for
        // a win.
        Assert.False(Game.Cycle.IsWin());
        Assert.Contains(Logged, text => text.Contains("0 goals"));
    }

    [Fact]
    public void A_boss_is_beaten_when_the_gauge_in_the_bar_is_empty()
    {
        // Stands before Ask, because Ask enters Game.StageClear as an actor and creates the goals
        // there.
        new SceneObject("Goals").Add<BossStageClearManager>();
        Balance.GameMode = (int)GameMode.BOSS;
        Ask("a   b", ("Snake", 1));
        var boss = new SceneObject("Boss").Add<BaseOnCellObject>();
        (boss.Type, boss.Life) = (OnCellObjectType.Boss, 50);
        boss.AddParentWithoutUpdatePosition(At(0, 0));
        // Ask has set up the bar when there was no boss yet. It is set up again so that the gauge
        // can take the boss's life of 50.
        Game.UI.Initialize();
        var elsewhere = new SceneObject("Continue").Add<ContinueMission>();
        elsewhere.SetChecker(MissionFactory.Create("Snake"));
        // Notify gets the life that is left, not the damage: 20 of 50 is 40%, and 0 is 0%.
        foreach (var (life, shown) in new[] { (20, "40%"), (0, "0%") })
        {
            // Asked before each blow, so at 50 and at 20. The boss isn't beaten until the life is
            // 0.
            Assert.False(Goals.IsClear());
            Goals.Notify("Snake", life);
            Goals.NotifyUI("Snake");
            elsewhere.Renew();
            // The bar and a second display elsewhere must agree, though the second changes only
            // when Renew is called.
            Assert.Equal((shown, shown), (Shown("Snake"), elsewhere.Object.Find<Text>()!.Value));
        }
        Play(Game.Cycle.Do(Game.Cycle.CheckClear));
        Assert.True(Game.Cycle.IsWin());
    }

    [Fact]
    public void Everything_that_a_stage_can_ask_for_has_a_display()
    {
        foreach (var goal in LocalStageBalanceInfo.GoalString)
        {
            // Takes the part behind the slash, as "x/Leaf" gives "Leaf". Without a slash IndexOf
            // gives -1, so the text is taken from 0, which is all of it. The slime shapes share
            // one display.
            var type = goal.StartsWith("Slime") ? "Slime" : goal[(goal.IndexOf('/') + 1)..];
            Assert.Equal(type, MissionFactory.Create(type).ClearType);
        }
        // A goal without its own display leaves a log entry and gets a plain one, so an empty log
        // shows that none was missing.
        Assert.Empty(Logged);
    }

    [Fact]
    public void The_bonus_begins_with_what_the_stage_is_worth_and_counts_coins_as_they_arrive()
    {
        Ask("a   b", ("Wenri", 1));
        // The clear cycle has actors of its own; those entered by Ask belong to the game cycle.
        Game.Cycle.RegistClearActor(Game.StageClear);
        Play(Game.Cycle.DoClearCycle());
        var start = MasterData.GetClearBonusCoinOfDifficulty("main", 0);
        Assert.Equal(start, Goals.GetCoinPoint());

        Goals.SpawnClearCoin(BubbleType.MiniBomb, At(0, 0).Transform.Position);
        Host.Step(180);
        var all = start + MasterData.GetClearBonusCoinOfBubbleType(BubbleType.MiniBomb);
        // After the flight the points and the number in the coin display must be the same: the
        // starting bonus and what a MiniBomb is worth.
        Assert.Equal((all, all), (Goals.GetCoinPoint(), Host.Scenes.Find<ClearCoinChecker>()!.CointCount));
    }
}
