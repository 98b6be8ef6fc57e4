/*
 * Checks a lock that holds a friend inside, and the chain that hangs on it. Start lays the board
 * and lets it settle; Match and Hit then cause a pop, by colour or by blast, and play the Pop
 * stage through. While the lock has lives left, another friend takes the place of the one that
 * popped. Cell, Friend and Links therefore look at the board afresh at each use, and a test must
 * store beforehand what it wants to compare later.
 */
namespace Zorpa.Tests;

public sealed class LockTests : BoardTest
{
    public LockTests()
    {
        Signs['L'] = new Unit { Bubbles = [new() { BubbleType = BubbleType.Lock, Value = 2 }] };
        Signs['x'] = new Unit { Bubbles = [new() { Color = MapEditor_BubbleColor.BUBBLE_B }, new() { BubbleType = BubbleType.LockChain }] };
        Signs['k'] = new Unit { Bubbles = [new() { Color = MapEditor_BubbleColor.BUBBLE_B }, new() { BubbleType = BubbleType.Chain }] };
    }

    private static Cell Cell => At(1, 0);

    /// <summary>
    /// The search meets the lock's own bubble first, so index 1 is the friend inside it.
    /// </summary>
    private static Bubble Friend => Cell.Bubble!.Object.FindAll<Bubble>()[1];

    private static int Links => Game.Grid.GetObjectCount(BubbleType.LockChain);

    [Fact]
    public void Each_match_pops_the_friend_inside_and_the_last_one_opens_all_that_hangs_on_the_lock()
    {
        Start();
        Match();
        Assert.Equal((BubbleType.Lock, 1, 4), (Cell.BubbleType, Cell.Bubble!.Life, Links));
        Assert.Equal((Friend.ID, 1), (Cell.BubbleID, Cell.GetPopCount()));
        Match();
        // Of the four links, three reach the lock from cell to cell and go with its last life. The
        // one at (5, -2) touches none of them and stays.
        Assert.Equal((false, null, 1), (Cell.HasBubble(), Cell.BubbleID, Links));
        Assert.Equal(BubbleType.Chain, At(4, -1).BubbleType);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Two_hits_at_once_take_two_lives()
    {
        Start();
        // Both picks come before the single Pop stage, which has to count them apart: 2 - 1 - 1 =
        // 0 lives.
        Hit(Cell, Cell);
        Assert.Equal((false, null, 1), (Cell.HasBubble(), Cell.BubbleID, Links));
    }

    [Fact]
    public void Its_chain_gives_way_to_nothing_else_but_a_hammer()
    {
        Start();
        var link = At(2, 0);
        Match();
        Hit(link);
        Assert.Equal(BubbleType.LockChain, link.BubbleType);
        link.UseSkill(SkillUseType.HAMMER, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.Equal(BubbleType.Normal, link.BubbleType);
    }

    [Fact]
    public void When_every_colour_would_match_the_next_friend_pops_at_once()
    {
        Map.StageBubbleTypeCount = 5;
        // Friends a to e each have a touching pair beside the lock, such as c at (1, 1) and (0,
        // 2), so whichever comes next makes three.
        Start("""
                a

            c   a   e
              c   e
                L
              d   a
            d   b   a

                b
            """);
        var locked = At(2, 0).Bubble!;
        locked.Life = 3;
        Hit(At(2, 0));
        // The blow brings the lives from 3 to 2, so 1 or less proves that the next friend popped
        // within the same stage.
        Assert.InRange(locked.Life, 0, 1);
    }

    [Fact]
    public void Friends_go_back_to_their_pool_when_they_have_burst_or_with_the_lock()
    {
        Start();
        var first = Friend;
        Match();
        var second = Friend;
        Assert.Equal((false, false), (first.IsCollected, second.IsCollected));
        Host.Step(180);
        Assert.Equal((true, false), (first.IsCollected, second.IsCollected));
        // The second friend is still inside, so it can only reach the pool along with the lock.
        Game.BubbleFactory.CollectBubble(Cell.PickBubbleIgnorePickable()!);
        Assert.True(second.IsCollected);
    }

    [Fact]
    public void It_comes_back_with_the_friend_it_held()
    {
        Start();
        var (before, colour) = (Game.Grid.GetGridInfos(), Cell.BubbleID);
        Match();
        before.ForEach(Game.Grid.Restore);
        Assert.Equal((colour, colour, 2), (Cell.BubbleID, Friend.ID, Cell.Bubble!.Life));
    }

    [Fact]
    public void Before_the_game_another_friend_can_take_the_place_of_one_who_would_match()
    {
        Start();
        var colour = Id('h');
        Cell.SwitchColor(colour);
        // SwitchColor changes the friend, but the cell's own BubbleID follows only with this call.
        Cell.UpdateBubbleColor();
        Assert.Equal((BubbleType.Lock, colour, colour), (Cell.BubbleType, Friend.ID, Cell.BubbleID));
    }

    /// <summary>Usually with a lock, the three links of its chain, one link that hangs on nothing, and a common chain.</summary>
    private void Start(string drawing = """
        c   x   k
          L   x   x
        d   x   e
        """)
    {
        Board(drawing);
        // The board arranges itself a moment after the start.
        Host.Step(60);
    }

    /// <summary>Two friends like the one inside come to lie beside the lock.</summary>
    private void Match()
    {
        // Read anew for each match, since the friend inside changes when it pops. The cells (0, 0)
        // and (0, 1) touch each other and the lock, which makes three of a colour.
        var colour = Cell.BubbleID;
        foreach (var cell in new[] { At(0, 0), At(0, 1) }) cell.Bubble = Game.BubbleFactory.BuildBubble(colour, BubbleType.Normal, null);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
    }

    /// <summary>As bombs do.</summary>
    private void Hit(params Cell[] cells)
    {
        foreach (var cell in cells)
            Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [cell.PickBubble()], PopType.NoAroundPop, affectedType: BubbleType.MiniBomb));
        Play(Game.Cycle.Do(Game.Cycle.Pop));
    }
}
