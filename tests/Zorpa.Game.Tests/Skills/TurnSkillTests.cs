/*
 * Gives the visitor's skill chosen actions and counts what they do to the balls, the board and the
 * phase. Offer puts the actions in place, Tap or UseCharacterSkill casts them, and EndSkill waits
 * for the skill cycle to finish. Add makes a further material for a phase, which begins through
 * GoNextPhase or through an end of the skill. Gain wraps what a test does and returns the
 * difference in balls, so anything to be counted must have happened before its action returns.
 */
namespace Zorpa.Tests;

/// <summary>Skills that give balls and time, or let the visitor throw by itself.</summary>
public sealed class TurnSkillTests : StageSkillTest
{
    private static int Balls => Game.Shooter.GetRemainTurn();

    [Fact]
    public void Time_stands_still_while_bubbles_gather_and_then_everything_pops()
    {
        Enter();
        var still = Add(new TimeStopPhase());
        // The end of the skill starts the stillness: the cast comes first, then 12.5 seconds of
        // TimeStop, in which the phase added above is at work.
        Skill.Ends = [new GoNextPhaseWithTime { SkillKeys = SkillKeyList.Parse("Time 12.5"), PhaseType = SkillPhaseType.TimeStop }];
        Offer(new AutoCast());
        var bomb = Game.Grid.GetRandomCellsHasNormalBubble(1).Single();
        // The bomb is put on top of a normal bubble, so the cell can be aimed at and its pop can
        // be told from others.
        bomb.PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.MiniBomb));
        Tap();
        EndSkill();
        Assert.Equal(SkillPhaseType.TimeStop, Visitor.GetCurrentPhaseType());
        Assert.Equal(still, still.Actions[0].Parent);

        var balls = Balls;
        // A copy taken after the bomb was placed, so that what is new later can only come from the
        // two shots.
        var bubbles = Game.Grid.AllBubbles.ToHashSet();
        Shoot(bomb);
        Shoot(bomb);
        Assert.Equal(balls, Balls);
        // The thrown ball lies on the bomb and neither has popped. Although two were thrown at
        // this cell, one new bubble is left on the board.
        Assert.Equal([BubbleType.Normal, BubbleType.MiniBomb], bomb.GetBubbles().Select(bubble => bubble.BubbleType));
        Assert.Single(Game.Grid.AllBubbles.Except(bubbles));

        Assert.True(Host.StepUntil(() => Visitor.GetCurrentPhaseType() == SkillPhaseType.None));
        Assert.True(Host.StepUntil(() => Game.Cycle.IsShotAwaited));
        // The bomb pops only now that the phase is over, and counts as the one special bubble.
        Assert.Equal(1, Game.Pops.GetAccumulatedSpecialCount());
        Shoot();
        Assert.True(Balls < balls);
        Assert.Empty(Logged);
    }

    /// <summary>
    /// With 3 bombs for a ball, 7 bring two and leave one over; that one and the next 2 make 3,
    /// which is one ball more; the last 2 bring none. A count of 0 brings no ball at all.
    /// </summary>
    [Theory]
    [InlineData(3, 2, 1)]
    [InlineData(0, 0, 0)]
    public void Popped_bombs_bring_balls_as_long_as_the_phase_lasts(int bombs, int balls, int later)
    {
        Enter();
        Add(new AddTurnPhase { SkillKeys = SkillKeyList.Parse($"BombCount {bombs}, TurnCount 1") });
        // These pop before the phase has begun and lie outside Gain, so balls they might bring are
        // not measured.
        Pop(3);
        Visitor.GoNextPhase();
        Assert.Equal((balls, later, 0), (Gain(() => Pop(7)), Gain(() => Pop(2)), Gain(() => Pop(2))));
    }

    [Fact]
    public void Balls_come_with_the_skill_with_a_continue_or_by_chance_with_a_shot()
    {
        Enter();
        Skill.Ends = [new AddTurnOnSkillUse { SkillKeys = SkillKeyList.Parse("TurnCount 2") }];
        // Three components share the skill, and each must answer to its own occasion only: a
        // continue brings 3, an arriving ball 1 by chance, and the cast the 2 from Ends.
        Offer(
            new AddTurnOnContinue { SkillKeys = SkillKeyList.Parse("TurnCount 3") },
            new AddTurnOnFireWithPercentage { SkillKeys = SkillKeyList.Parse("TurnCount 1, Per 30") });
        Assert.Equal(3, Gain(Visitor.OnGameContinue));
        // With Per 30, a thousand arrivals must bring 650 to 770 balls, about seven in ten. The
        // width of the range leaves room for chance.
        Assert.InRange(Gain(() =>
        {
            for (var i = 0; i < 1000; i++) Visitor.OnArriveBubble();
        }), 650, 770);
        Assert.Equal(2, Gain(() =>
        {
            Visitor.UseCharacterSkill();
            EndSkill();
        }));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(100, 2)]
    public void A_skill_that_may_act_once_more_does_it_at_most_once(int probability, int times)
    {
        Enter();
        // One ball comes with each time the skill acts, so the gain tells how often it did: 1 with
        // probability 0, and 2 with 100, where an endless repetition would bring more.
        Offer(
            new ProbabilityRepeat { SkillKeys = SkillKeyList.Parse($"Probability {probability}") },
            new AddTurnOnSkillUse { SkillKeys = SkillKeyList.Parse("TurnCount 1") });
        Assert.Equal(times, Gain(() =>
        {
            Visitor.UseCharacterSkill();
            EndSkill();
        }));
        // The effect is a second witness: it exists just when the skill was repeated.
        Assert.Equal(times == 2, UIManager.GetUI<InGameCostumeFx>().Exists());
    }

    [Fact]
    public void The_visitor_throws_by_itself_while_the_players_ball_waits()
    {
        Enter();
        Offer(new AutoCast { SkillKeys = SkillKeyList.Parse("MinCount 3, MaxCount 5") });
        var (balls, ball, before) = (Balls, Game.Shooter.ShootBubbleId, Game.Grid.AllBubbles);
        Tap();
        // The player's ball leaves its holder before the visitor throws, and the throws are
        // counted from that moment.
        Assert.True(Host.StepUntil(() => !Game.Shooter.CurrentBubbleHolder.Find<Bubble>().Exists()));
        Host.Step(62);
        Assert.InRange(Game.Grid.AllBubbles.Except(before).Count(), 3, 5);
        EndSkill();
        Assert.True(Host.StepUntil(() => Game.Shooter.CurrentBubbleHolder.Find<Bubble>().Exists(), 60));
        // The visitor's throws cost no ball, and the player gets back the same colour as before.
        Assert.Equal((balls, ball), (Balls, Game.Shooter.ShootBubbleId));
    }

    /// <summary>Where nothing pops, the skill is over before the visitor has given the ball back.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_throws_or_swaps_as_soon_as_a_skill_is_over_sees_every_ball(bool isSwapped)
    {
        Enter();
        Offer(new AddTurnOnSkillUse { SkillKeys = SkillKeyList.Parse("TurnCount 1") });
        Visitor.UseCharacterSkill();
        // Puts the player's ball out of sight during the cast, as a throwing visitor would. The
        // shot or swap then comes at the first moment the cycle allows it.
        Game.Shooter.HideShootingBubble();
        EndSkill();
        if (isSwapped) Game.Shooter.ExchangeBubble();
        else Shot.Make();
        Host.Step(5);
        // Inactive bubbles of the shooter are searched too, since a ball left hidden would
        // otherwise be missed instead of failing the test.
        Assert.All([.. Game.Grid.AllBubbles, .. Game.Shooter.Object.FindAll<Bubble>(withInactive: true)], ball => Assert.True(ball.Object.IsActive));
    }

    /// <summary>How many balls it brings.</summary>
    private static int Gain(Action action)
    {
        var before = Balls;
        action();
        return Balls - before;
    }

    /// <summary>
    /// Bombs are built on random cells, picked up again and reported as one pop, so a test decides
    /// how many count without having to shoot them.
    /// </summary>
    private static void Pop(int count)
    {
        List<Bubble?> bombs = [];
        foreach (var cell in Game.Grid.GetRandomCellsHasNormalBubble(count))
        {
            cell.PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.MiniBomb));
            bombs.Add(cell.PickBubble());
        }
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, bombs, PopType.NoAroundPop));
        Game.Pops.OnPop();
    }

    /// <summary>A phase that follows the skill.</summary>
    private static SkillMaterial Add(BaseSkillActionComponent action)
    {
        // The phase stands beside the skill, under the same parent. It gets its type and action
        // first, then the visitor is initialised, and last the phase is told that the game starts.
        var phase = new SceneObject("Phase", Skill.Object.Parent).Add<SkillMaterial>();
        (phase.SkillType, phase.Actions) = (SkillInvokeType.PHASE, [action]);
        Visitor.OnInitInHome();
        phase.DoGameStart(Visitor);
        return phase;
    }

    /// <summary>
    /// Unlike the inherited Shoot this aims at a given cell and does not look at the balls. The tap
    /// must be accepted almost at once, hence the limit of 1.
    /// </summary>
    private void Shoot(Cell target)
    {
        Host.Tap(Camera.Main!.WorldToScreen(target.Transform.Position));
        Assert.True(Host.StepUntil(() => !Game.Cycle.IsShotAwaited, 1));
        Assert.True(Host.StepUntil(() => Game.Cycle.IsShotAwaited));
    }
}
