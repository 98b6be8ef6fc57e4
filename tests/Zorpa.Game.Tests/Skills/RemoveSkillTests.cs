/*
 * Casts removing skills on drawn boards and compares what is gone, what is still marked and which
 * layers the bubbles lie on. Most tests go through Start and then step the host, at 60 steps a
 * second, to look at a moment in the middle or at the end. A few call DoStartSkill, DoAction and
 * OnEndSkillMotion themselves, where the order of these calls is what is tested. Use does the
 * whole round and gives the signs of the removed bubbles, which the tables of cases are written
 * in.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Which bubbles skills remove, and that what they show and borrow comes back.</summary>
public sealed class RemoveSkillTests : BoardSkillTest
{
    /// <summary>
    /// Asking for 99 takes whatever the skill can reach. Chance and bounds then give a to h,
    /// without the ice and the bombs; a bomb skill without keys takes nothing, and so does a random
    /// form that is given no direction.
    /// </summary>
    public static TheoryData<BaseRemoveSkillComponent, string> Skills => new()
    {
        { new RandomRemove { SkillKeys = Keys("MinRemove 99, MaxRemove 99") }, "abcdefgh" },
        { new BombExplosion { BombTypeList = [BaseSkillComponent.BombTypes.All], SkillKeys = Keys("MinRemove 6, MaxRemove 6") }, "mr" },
        { new BombExplosion { BombTypeList = [BaseSkillComponent.BombTypes.Bomb4], SkillKeys = Keys("MinRemove 6, MaxRemove 6") }, "m" },
        { new BombExplosion { BombTypeList = [BaseSkillComponent.BombTypes.All] }, "" },
        { Range(level: 0), "d" },
        { Range(level: 2), "cd" },
        { Range(level: 5), "cd" },
        { new RandomRangeRemove { RangePosLists = [new([Pos3.Zero])], SkillKeys = Keys("MinRemove 1, MaxRemove 1") }, "" },
        { new BoundsRemove { SkillKeys = Keys("MinRemove 99, MaxRemove 99") }, "abcdefgh" },
        { new BoundsRemove { SkillKeys = Keys("MinRemove 99, MaxRemove 99"), Points = [new(-5, 0), new(5, 0), new(0, 5)] }, "e" },
        { new PathRemove { SkillKeys = Keys("MinRemove 99, MaxRemove 99") }, "cdefg" },
        { new PathRemove { SkillKeys = Keys("MinRemove 99, MaxRemove 99"), Path = [new(0, 0), new(60, 34.6f)] }, "eg" },
    };

    [Theory]
    [MemberData(nameof(Skills))]
    public void Each_finds_its_own(BaseRemoveSkillComponent skill, string removed)
    {
        // d is At(0, 0), and c lies to its upper right. A range of level 0 hits d alone, while
        // levels 2 and 5 use the second form and hit c and d.
        SettledBoard("""
            a   m   b
              c   r
            d   e   f
              i   g
                h
            """);
        Assert.Equal(removed, Use(skill));
    }

    [Fact]
    public void Chance_stays_below_the_most_that_is_written()
    {
        SettledBoard("""
            a   b   a   b   a
              b   a   b   a
            a   b   a   b   a
              b   a   b   a
            a   b   a   b   a
            """);
        var skill = new RandomRemove { SkillKeys = Keys("MinRemove 1, MaxRemove 3") };
        // The casts follow one another on one board of 23 bubbles. MaxRemove 3 is left out of the
        // draw, so a cast takes one or two; even at two each, eleven casts take 22 and the twelfth
        // still finds one.
        List<int> counts = [.. Enumerable.Range(0, 12).Select(_ => Use(skill).Length)];
        Assert.Equal([1, 2], counts.Distinct().Order());
    }

    [Fact]
    public void A_long_choice_is_shown_in_groups_and_let_go_together()
    {
        SettledBoard("""
            a   b   a   b   a
              b   a   b   a
            a   b   a   b   a
              b   a   b   a
            a   b   a   b   a
              a   b
            """);
        var strong = At(4, 0).Bubble!;
        // With a second life this bubble survives the hit, so its layer can be checked after the
        // others are gone.
        strong.Life = 2;
        Start(new RandomRemove { RemoveType = RemoveSkillType.Sequence, SkillKeys = Keys("MinRemove 99, MaxRemove 99") });
        Host.Step(85);
        // All 25 bubbles are marked by then, but in 9 selections, so several share one. None has
        // been let go yet.
        Assert.Equal((9, 25), (Caster.Selections, Shown("CellSelect_Bomb")));
        Assert.Equal(SortingLayer.ONINGAMEUI, strong.SortLayerName);
        Host.Step(20);
        // The bubble that stays has to come back from the layer above the dimmed board, or it
        // would be drawn over the screens from then on.
        Assert.Equal((SortingLayer.BUBBLE, 0), (strong.SortLayerName, Shown("CellSelect_Bomb")));
        Assert.Equal(strong, Assert.Single(Game.Grid.AllBubbles));
        Assert.Empty(Logged);
    }

    [Fact]
    public void Quarters_are_shown_each_at_its_time()
    {
        SettledBoard("""
            a   b
              c
            a   b
            """);
        // The four times are deliberately out of order: the fourth quarter is due at 0.1 seconds,
        // the third at 0.2, the first at 0.3 and the second at 0.4.
        Start(new RandomRemove
        {
            RemoveType = RemoveSkillType.Quarter,
            QuarterCellTime1 = 0.3f,
            QuarterCellTime2 = 0.4f,
            QuarterCellTime3 = 0.2f,
            QuarterCellTime4 = 0.1f,
            SkillKeys = Keys("MinRemove 9, MaxRemove 9"),
        });
        List<int> shown = [];
        for (var i = 0; i < 4; i++)
        {
            // Seven steps are about 0.117 seconds, so the looks fall at 0.12, 0.23, 0.35 and 0.47,
            // each just after one more quarter is due. The last brings two of the five bubbles,
            // hence 3 and then 5.
            Host.Step(7);
            shown.Add(Shown("CellSelect_Bomb"));
        }
        Assert.Equal([1, 2, 3, 5], shown);
    }

    /// <summary>
    /// Damage 3 leaves 2 of 5 lives when it goes once or in sequence; by quarters the bubble keeps
    /// all 5. The pick count has to be back at 0 in each case.
    /// </summary>
    [Theory]
    [InlineData(RemoveSkillType.Once, 2)]
    [InlineData(RemoveSkillType.Sequence, 2)]
    [InlineData(RemoveSkillType.Quarter, 5)]
    public void Several_hits_take_as_many_lives(RemoveSkillType type, int left)
    {
        SettledBoard("a");
        var bubble = At(0, 0).Bubble!;
        bubble.Life = 5;
        Use(new Strike { RemoveType = type, Damage = 3 });
        Settle();
        Assert.Equal((left, 0), (bubble.Life, bubble.PickCount));
    }

    [Fact]
    public void A_form_goes_by_chance_where_it_finds_something_and_strikes_where_it_was_seen()
    {
        // The a at At(3, -1) is the only bubble that this skill can take, so the form has to be
        // moved there by chance.
        SettledBoard("""
            m   m   m
              m   a
            m   m   m
            """);
        var skill = new RandomRangeRemove
        {
            RandomType = RandomRemoveType.Horizontal,
            HorizontalRandom = 4,
            RangePosLists = [new([Pos3.Zero, Pos3.RightUp])],
            SkillKeys = Keys("MinRemove 9, MaxRemove 9"),
        };
        // Asked first, as in a real cast: the skill is not ruled out while some place of the form
        // still finds a bubble.
        Assert.False(skill.IsException(Caster));
        skill.DoStartSkill(Caster);
        Assert.Equal(2, Shown("CellSelect_Area"));
        // The action must strike where the two markers were shown, not draw a new place; otherwise
        // the a could be missed.
        skill.DoAction(Caster);
        Assert.False(At(3, -1).HasBubble());
        // Only bombs are left, so no place of the form finds anything and the skill rules itself
        // out.
        Assert.True(skill.IsException(Caster));
        Host.Step(95);
        Assert.Equal(0, Shown("CellSelect_Area"));
    }

    [Fact]
    public void Markers_go_back_once()
    {
        SettledBoard("a");
        var skill = Range(level: 2);
        // Start, end and start again without a step between: what the first end still has to clear
        // away must not take the markers of the second start.
        skill.DoStartSkill(Caster);
        skill.OnEndSkillMotion(Caster);
        skill.DoStartSkill(Caster);
        Host.Step(20);
        // The form has three places, and each gets a marker, even those that lie outside this
        // board of one cell.
        Assert.Equal(3, Shown("CellSelect_Area"));
        skill.DoStartSkill(Caster);
        Host.Step(20);
        // A start over a running one replaces the markers; six would mean that the old ones were
        // lost.
        Assert.Equal(3, Shown("CellSelect_Area"));

        skill.OnEndSkillMotion(Caster);
        Game.OnCloseGameScene();
        // Had a marker been given back twice, the pool would hand out the same one twice, or a
        // late return would switch off one in use. Four different and active effects rule out
        // both.
        var taken = Enumerable.Range(0, 4).Select(_ => EffectFactory.Instance.Pop("CellSelect_Area")).ToList();
        taken.ForEach(effect => effect.Simulate());
        Host.Step(20);
        Assert.Equal(4, taken.Distinct().Count(effect => effect.Object.IsActive));
    }

    [Fact]
    public void Colours_follow_one_another_and_the_loaded_one_is_first()
    {
        // The shooter's loaded colour is fixed to b, so the first colour to go is known.
        new SceneObject("Shooter").Add<LoadedShooter>();
        SettledBoard("""
            a   b   c
              a   c
            b   b   a
            """);
        Start(new BubbleTypeRemove { SkillKeys = Keys("TypeCount 3") });
        // The three b go at once and leave five of eight bubbles. Each further colour follows
        // after about half a second.
        Host.Step(2);
        Assert.DoesNotContain('b', Game.Grid.AllBubbles.Select(Sign));
        Assert.Equal(5, Game.Grid.AllBubbles.Count);
        Host.Step(32);
        Assert.Single(Game.Grid.AllBubbles.Select(Sign).Distinct());
        Host.Step(32);
        Assert.Empty(Game.Grid.AllBubbles);
    }

    [Theory]
    [InlineData(false, "", 1)]
    [InlineData(true, "a", 2)]
    public void A_leaf_feels_the_hit_unless_a_friend_is_in_its_way(bool withBubble, string removed, int lives)
    {
        SettledBoard("l   b");
        var cell = At(0, 0);
        // The friend is laid into the leaf's own cell, so one hit can reach either of them.
        cell.PushBubble(Game.BubbleFactory.BuildBubble(Id('a'), BubbleType.Normal, null));
        // Without WithBubbleBall the leaf is hit and ends with 1 life while the a stays. With it
        // the a is taken and the leaf ends with 2.
        Assert.Equal(removed, Use(new LeafRangeRemove
        {
            WithBubbleBall = withBubble,
            RangePosLists = [new([Pos3.Zero])],
            SkillKeys = Keys("MinRemove 9, MaxRemove 9"),
        }));
        Assert.Equal((lives, SortingLayer.OVER_CELL), (cell.TopObject!.Life, cell.TopObject.SortLayerName));
    }

    [Fact]
    public void What_is_absorbed_explodes_around_the_first_cell()
    {
        SettledBoard("""
            b   b   b
              b   b
            b   b   m
              b   b
            b   b   b
            """);
        var skill = new AbsorbExplosion
        {
            BombAbsorbPer = 100,
            AbsorbHoldTime = 0.1f,
            AbsorbSequenceTime = 0.3f,
            AbsorbMotionTime = 0.8f,
            SkillKeys = Keys("AbsorbCount 3"),
        };
        // The bomb leaves its cell as soon as the skill starts, so it has to be held here to be
        // followed.
        var bomb = At(4, -1).Bubble!;
        Assert.False(skill.IsException(Caster));
        Start(skill);
        Assert.False(At(4, -1).HasBubble());
        // 47 steps are about 0.78 seconds; the bomb has reached the first cell by then but is not
        // collected before the explosion.
        Host.Step(47);
        Assert.Equal(0, Vector3.Distance(At(0, 0).Transform.Position, bomb.Transform.Position), 0.01f);
        Host.Step(20);
        Assert.True(bomb.IsCollected);
        // The order counts here, too: the first cell leads the list.
        Assert.Equal([At(0, 0), At(0, 1), At(1, 0), At(0, 2)], Game.Grid.ChangedCellList);
        // The only bomb is used up, so there is nothing left to absorb.
        Assert.True(skill.IsException(Caster));
    }

    /// <summary>
    /// The level chooses one of the two forms, and a level beyond the last form keeps to the last.
    /// Nine places up lies off the small boards, which shows that a missing cell does no harm.
    /// </summary>
    private static RangeRemove Range(int level) => new()
    {
        SkillKeys = Keys($"RangeLevel {level}, MinRemove 9, MaxRemove 9"),
        RangePosLists = [new([Pos3.Zero]), new([Pos3.Zero, Pos3.RightUp, Pos3.Up * 9])],
    };

    /// <summary>What has left the board when the skill is over, in the board's order.</summary>
    private string Use(BaseSkillActionComponent skill)
    {
        // Read before the cast. Except keeps the order of this list, so the expected strings
        // follow the board and not the order of removal.
        var before = Game.Grid.AllBubbles;
        Start(skill);
        Host.Step(120);
        return string.Concat(before.Except(Game.Grid.AllBubbles).Select(Sign));
    }

    /// <summary>
    /// Bombs get letters of their own, since the colour sign alone would not tell them apart.
    /// </summary>
    private static char Sign(Bubble bubble) => bubble.BubbleType switch
    {
        BubbleType.MiniBomb => 'm',
        BubbleType.RainbowBomb => 'r',
        _ => BoardTest.Sign(bubble.ID),
    };

    private sealed class LoadedShooter : Shooter
    {
        public override BubbleID? ShootBubbleId => Id('b');
    }

    /// <summary>
    /// Hits every cell of the grid through the shared PlayRemoveDamage, so the ways of removing are
    /// tested without any choice of bubbles.
    /// </summary>
    private sealed class Strike : BaseRemoveSkillComponent
    {
        public int Damage { get; init; }

        public override void DoAction(ISkillCaster caster, params object?[] args) => PlayRemoveDamage(caster, Game.Grid.GetCellList(), Damage);
    }
}
