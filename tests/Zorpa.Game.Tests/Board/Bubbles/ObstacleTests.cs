/*
 * Checks which pops, blasts and hammers wear down the things that cover a friend or fill a cell of
 * their own. Place puts one of them at (0, 1) with a given number of lives, with or without a
 * friend beneath, and waits until the board is still. PopBeside then makes a match next to it, and
 * what is left in the cell tells the outcome: nothing, the bared friend, or the obstacle with
 * fewer lives.
 */
namespace Zorpa.Tests;

/// <summary>What lies over friends or among them, and what gets rid of it.</summary>
public sealed class ObstacleTests : BoardTest
{
    /// <summary>Three friends of a colour pop right beside it, twice.</summary>
    [Theory]
    [InlineData(BubbleType.Box, false)]
    [InlineData(BubbleType.Chain, true)]
    [InlineData(BubbleType.Reserved_1, false)]
    public void A_pop_beside_it_takes_one_of_its_lives(BubbleType type, bool coversFriend)
    {
        var cell = Place(type, lives: 2, coversFriend);
        PopBeside();
        // Two of the three popped friends touch the obstacle, yet the match as a whole costs one
        // life: 2 - 1 = 1.
        Assert.Equal((type, 1), (cell.BubbleType, cell.Bubble!.Life));
        PopBeside();
        Assert.Equal(coversFriend, cell.HasBubble());
        Assert.False(cell.HasBubble(type));
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(BubbleType.Milk, false)]
    [InlineData(BubbleType.Reserved_2, false)]
    [InlineData(BubbleType.Reserved_17, true)]
    [InlineData(BubbleType.Jelly, true)]
    public void A_pop_beside_it_removes_it(BubbleType type, bool coversFriend)
    {
        // The value of 3 buys these kinds no time; a single match is enough.
        var cell = Place(type, lives: 3, coversFriend);
        PopBeside();
        Assert.Equal(coversFriend, cell.HasBubble());
        Assert.False(cell.HasBubble(type));
    }

    [Fact]
    public void A_blast_and_a_pop_beside_it_take_two_lives_at_once()
    {
        var cell = Place(BubbleType.Box, lives: 2, coversFriend: false);
        // The pop at (1, 1) reaches the box from beside it, while the second entry hits the box
        // itself. Both are pushed before the one Pop stage, so the two lives go together.
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [At(1, 1).PickBubble()], PopType.Matching3));
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [cell.PickBubble()], PopType.NoAroundPop, affectedType: BubbleType.MiniBomb));
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.False(cell.HasBubble());
    }

    [Fact]
    public void Ice_melts_when_the_friend_below_is_matched_and_not_beside_other_pops()
    {
        var cell = Place(BubbleType.Ice, lives: 1, coversFriend: true);
        PopBeside();
        Assert.Equal(BubbleType.Ice, cell.BubbleType);
        var friend = cell.BubbleID;
        // The friend under the ice is the third of the match: it touches (1, 1), which touches (2,
        // 0). The ice is spent on this and the friend stays.
        Match(friend!, At(1, 1), At(2, 0));
        Assert.Equal((BubbleType.Normal, friend), (cell.BubbleType, cell.Bubble!.ID));
    }

    [Fact]
    public void A_big_hammer_breaks_through_everything()
    {
        var cell = Place(BubbleType.Chain, lives: 3, coversFriend: true);
        cell.UseSkill(SkillUseType.HAMMER, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.Equal(2, cell.Bubble!.Life);
        // The plain hammer took one life of three. This one takes the other two and the friend
        // below as well.
        cell.UseSkill(SkillUseType.BIG_HAMMER, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.False(cell.HasBubble());
    }

    private Cell Place(BubbleType type, int lives, bool coversFriend)
    {
        List<QuentaStage_Bubble> stack = [new() { BubbleType = type, Value = lives }];
        // The list runs from the bottom up, so the friend goes in front of what covers it.
        if (coversFriend) stack.Insert(0, new() { Color = MapEditor_BubbleColor.BUBBLE_A });
        // The sign has to be known before Board reads the drawing.
        Signs['*'] = new Unit { Bubbles = stack };
        Board("""
            b   d
              c
            *   b
              d
            c   e
            """);
        // The board arranges itself a moment after the start.
        Host.Step(60);
        return At(0, 1);
    }

    private void PopBeside() => Match(Game.BubbleFactory.IndexToBubbleHash(7)!, At(0, 2), At(1, 1), At(2, 1));
}
