/*
 * Checks how jelly spreads as turns end and how the goal that counts it keeps step. A test lays a
 * small board with a goal, runs a whole turn or its stages one by one, then compares the cells
 * that hold jelly with the number shown. Reserved places belong to JellyBubble itself rather than
 * to one bubble, so they carry over from turn to turn and have to be gone for a new grid.
 */
namespace Zorpa.Tests;

public sealed class JellyTests : GoalTest
{
    public JellyTests()
    {
        // Stacks are written from the bottom up: first the friend, then the jelly over it.
        Signs['j'] = new Unit { Bubbles = [new() { Color = MapEditor_BubbleColor.BUBBLE_A }, new() { BubbleType = BubbleType.Jelly }] };
        Signs['m'] = Holding(BubbleType.MiniBomb);
    }

    private static int Count => Game.Grid.GetObjectCount(BubbleType.Jelly);

    [Fact]
    public void It_spreads_to_a_friend_beside_it_and_over_nothing_else()
    {
        Ask("""
            i   m   c
              j
            m   b
            """, ("Jelly", 1));
        NextTurn();
        Assert.Equal([BubbleType.Jelly, BubbleType.Normal], At(2, -1).GetBubbles().Select(bubble => bubble.BubbleType));
        Assert.Equal((2, "2"), (Count, Shown("Jelly")));
        // The c lies two columns from the new jelly, out of its reach, so a second turn adds
        // nothing.
        NextTurn();
        Assert.Equal(2, Count);
    }

    [Fact]
    public void A_turn_in_which_some_popped_ends_without_more()
    {
        Ask("""
            b   j   c
              d   e
            c   j   b
            """, ("Jelly", 2));
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [At(2, 0).PickBubble()], PopType.NoAroundPop));
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Play(Game.Cycle.Do(Game.Cycle.EndTurn));
        Play(Game.Cycle.Do(Game.Cycle.CheckClear));
        Assert.Equal((1, "1"), (Count, Shown("Jelly")));
    }

    [Fact]
    public void Where_it_must_spread_next_it_does_and_waits_until_it_can()
    {
        Board("""
            b   c   d
              c   b
            d   j   c
              b   d
            c   d   b
            """);
        // near touches the jelly at (2, 0); far touches neither that one nor near, so it is still
        // reserved after two turns.
        var (near, far) = (At(3, -1), At(0, 2));
        JellyBubble.ReservedPos.AddRange([near.Pos3, far.Pos3]);
        NextTurn();
        NextTurn();
        Assert.Equal((2, true), (Count, near.HasBubble(BubbleType.Jelly)));
        Assert.Equal([far.Pos3], JellyBubble.ReservedPos);

        // What one stage reserved is nothing to the next.
        Game.Grid = new SceneObject("Next").Add<Cell.CellGrid>();
        Assert.Empty(JellyBubble.ReservedPos);
    }
}
