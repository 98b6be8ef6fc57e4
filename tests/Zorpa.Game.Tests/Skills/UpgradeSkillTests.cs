/*
 * Starts one skill component on a small board and checks which bombs lie there afterwards. Boards
 * are written as text: m is a MiniBomb, r a RainbowBomb, and a and b are ordinary colours. The
 * theories take their components from the tables at the top, and Bombs reads the outcome from the
 * shared grid. Since the components work over several frames, a test has to step the host before
 * it looks.
 */
namespace Zorpa.Tests;

/// <summary>What skills turn into bombs, and into which.</summary>
public sealed class UpgradeSkillTests : BoardSkillTest
{
    /// <summary>
    /// The expected bombs are those left of the board "m   a   r". With All the MiniBomb becomes a
    /// LineBomb and the RainbowBomb stays; with RainbowBomb alone that one turns into a MiniBomb.
    /// The third entry has no keys for a count: it finds targets, yet changes none. In the last the
    /// ordinary bubble becomes a BigBomb, so three bombs are expected.
    /// </summary>
    public static TheoryData<BaseUpgradeSkillComponent, BubbleType[]> Upgrades => new()
    {
        { new BombUpgrade { BombTypeList = [BaseSkillComponent.BombTypes.All], SkillKeys = All }, [BubbleType.LineBomb, BubbleType.RainbowBomb] },
        { new BombUpgrade { BombTypeList = [BaseSkillComponent.BombTypes.RainbowBomb], SkillKeys = All }, [BubbleType.MiniBomb, BubbleType.MiniBomb] },
        { new BombUpgrade { BombTypeList = [BaseSkillComponent.BombTypes.All] }, [BubbleType.MiniBomb, BubbleType.RainbowBomb] },
        { new DirectBombUpgrade { beforeBombTypeList = [BubbleType.RainbowBomb], afterBombType = BubbleType.CrossBomb, SkillKeys = All }, [BubbleType.MiniBomb, BubbleType.CrossBomb] },
        { new BombUpgrade2 { TargetType = [BubbleType.MiniBomb], BombProb7 = 1, SkillKeys = All }, [BubbleType.MegaBomb, BubbleType.RainbowBomb] },
        { new BombUpgrade2 { TargetType = [BubbleType.Normal], BombProb6 = 1, SkillKeys = Keys("MinCount 1, MaxCount 1") }, [BubbleType.MiniBomb, BubbleType.BigBomb, BubbleType.RainbowBomb] },
    };

    /// <summary>
    /// Each lacks something: a type to look for, one that lies on the board, a chance for any bomb,
    /// or a range with bubbles to unite.
    /// </summary>
    public static TheoryData<BaseUpgradeSkillComponent> Useless =>
    [
        new BombUpgrade(),
        new BombUpgrade { BombTypeList = [BaseSkillComponent.BombTypes.Bomb5] },
        new DirectBombUpgrade { beforeBombTypeList = [BubbleType.LineBomb] },
        new BombUpgrade2 { TargetType = [BubbleType.MiniBomb] },
        new BombUpgrade2 { BombProb4 = 1 },
        new BoundsUnite { RangePosLists = [] },
        new BoundsUnite { RangePosLists = [new([Pos3.Up])] },
    ];

    /// <summary>
    /// The numbers are the bombs on the board right after the start and after each of the next two
    /// frames. The last one also tells how many MiniBombs remain in the end: 0 if all were changed,
    /// 3 if none was.
    /// </summary>
    public static TheoryData<BaseUpgradeSkillComponent, int[]> Hasty => new()
    {
        { new BombUpgrade { BombTypeList = [BaseSkillComponent.BombTypes.All] }, [2, 1, 0] },
        { new DirectBombUpgrade { beforeBombTypeList = [BubbleType.MiniBomb], afterBombType = BubbleType.BigBomb }, [2, 1, 0] },
        { new BombUpgrade2 { TargetType = [BubbleType.MiniBomb], BombProb6 = 1 }, [3, 3, 3] },
    };

    /// <summary>
    /// Nine is more than these boards have targets, so the count never limits the choice.
    /// </summary>
    private static SkillKeyList All => Keys("MinCount 9, MaxCount 9");

    /// <summary>
    /// In the order of the grid, on which the expected lists rely where they name different bombs.
    /// </summary>
    private static List<BubbleType> Bombs => Game.Grid.GetSpecialBombs().ConvertAll(bomb => bomb.BubbleType);

    [Theory]
    [MemberData(nameof(Upgrades))]
    public void Bombs_grow(BaseUpgradeSkillComponent skill, BubbleType[] expected)
    {
        SettledBoard("m   a   r");
        Assert.False(skill.IsException(Caster));
        Start(skill);
        Host.Step(10);
        Assert.Equal(expected, Bombs);
        // A bomb takes the place of its bubble, so the board still holds three.
        Assert.Equal(3, Game.Grid.AllBubbles.Count);
    }

    [Theory]
    [MemberData(nameof(Useless))]
    public void Who_finds_nothing_says_so_and_changes_nothing(BaseUpgradeSkillComponent skill)
    {
        SettledBoard("m   a   r");
        Assert.True(skill.IsException(Caster));
        // Started all the same, because a component without a target must also do no harm when it
        // runs.
        Start(skill);
        Host.Step(10);
        Assert.Equal([BubbleType.MiniBomb, BubbleType.RainbowBomb], Bombs);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Bombs_come_one_after_another_and_go_down_together()
    {
        ScatteredBoard("ababa");
        // In steps, the sequence takes 18, the hold 12 and the selection 30. The checks come 13,
        // 25, 39 and 44 steps after the start: one bomb, four bombs, the whole board raised above
        // the others, and the whole board back in its layer.
        Start(new BombUpgrade2
        {
            TargetType = [BubbleType.Normal],
            BombProb4 = 1,
            SelectType = RemoveSkillType.Sequence,
            SequenceTime = 0.3f,
            HoldTime = 0.2f,
            BombSelectTime = 0.5f,
            SkillKeys = All,
        });
        Host.Step(13);
        Assert.Single(Bombs);
        Host.Step(12);
        Assert.Equal(4, Bombs.Count);
        Host.Step(14);
        Assert.All(Game.Grid.AllBubbles, bomb => Assert.Equal(SortingLayer.ONINGAMEUI, bomb.SortLayerName));
        Host.Step(5);
        Assert.All(Game.Grid.AllBubbles, bomb => Assert.Equal(SortingLayer.BUBBLE, bomb.SortLayerName));
    }

    /// <param name="left">So many lie on the board still, frame by frame.</param>
    [Theory]
    [MemberData(nameof(Hasty))]
    public void A_sequence_without_time_takes_a_frame_for_each_bomb_or_changes_none(BaseUpgradeSkillComponent skill, int[] left)
    {
        SettledBoard("m   m   m");
        (skill.SelectType, skill.HoldTime, skill.SkillKeys) = (RemoveSkillType.Sequence, 0.2f, All);
        Start(skill);
        // Counted before stepping, so the first number is what the start itself leaves. Of three
        // bombs 2, 1 and 0 lie there while the changed ones are held.
        foreach (var count in left)
        {
            Assert.Equal(count, Bombs.Count);
            Host.Step();
        }
        Host.Step(20);
        // Twenty steps outlast the hold of 0.2 seconds, which is 12, so all three bombs are back.
        Assert.Equal((3, left[^1]), (Bombs.Count, Bombs.Count(bomb => bomb == BubbleType.MiniBomb)));
    }

    [Fact]
    public void The_commonest_colour_is_kneaded_into_bombs_as_large_as_their_groups()
    {
        // Nine of a and six of b, so a is the commonest. The second range covers the whole grid,
        // and RangeLevel 2 goes with it.
        ScatteredBoard("aabaabaabaababb");
        Start(new BoundsUnite
        {
            ActionType = UniteHelper.ActionTypes.Each,
            RangePosLists = [new([Pos3.Zero]), new([.. Game.Grid.GetCellList().Select(cell => cell.Pos3 - Game.Grid.GetCenterCellPos())])],
            AssembleMotionTime = 0.3f,
            MakeDelay = 0.3f,
            SkillKeys = Keys("RangeLevel 2"),
        });
        Host.Step(60);
        // The bubbles are scattered, so the order of the bombs is not fixed and they are sorted
        // first.
        Assert.Equal([BubbleType.MiniBomb, BubbleType.MegaBomb], Bombs.Order());
        // Just the six of b are left, which means that all nine of a went into the two bombs.
        Assert.Equal("bbbbbb", string.Concat(Game.Grid.AllBubbles.Where(bubble => bubble.BubbleType == BubbleType.Normal).Select(bubble => Sign(bubble.ID))));
    }

    /// <summary>
    /// One uses up all nine friends for a single bomb. Each leaves two of nine, but none of ten,
    /// and there too a single bomb comes out.
    /// </summary>
    [Theory]
    [InlineData(UniteHelper.ActionTypes.One, 9, 0)]
    [InlineData(UniteHelper.ActionTypes.Each, 9, 2)]
    [InlineData(UniteHelper.ActionTypes.Each, 10, 0)]
    public void Friends_of_the_caster_slide_together(UniteHelper.ActionTypes type, int count, int left)
    {
        ScatteredBoard(new string('a', count) + "b");
        Caster.Colour = Id('a');
        Start(new BubbleUnite { ActionType = type });
        Host.Step(30);
        Assert.Equal([BubbleType.MegaBomb], Bombs);
        // The bomb and the b are always there, hence the 2. For nine friends with Each, that makes
        // 4 bubbles.
        Assert.Equal(left + 2, Game.Grid.AllBubbles.Count);
    }
}
