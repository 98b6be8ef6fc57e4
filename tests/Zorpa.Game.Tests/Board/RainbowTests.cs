/*
 * Checks how points collected by popping turn into rainbow bombs at the end of a turn. The points
 * stand in Game.Pops.RainbowCount, which the tests set directly or fill by popping a bomb; the
 * EndTurn phase then spends them and puts rainbows in the place of normal bubbles.
 */
namespace Zorpa.Tests;

public sealed class RainbowTests : BoardTest
{
    /// <summary>
    /// A rainbow costs 120 points: 250 pays for two and leaves 10. With one normal bubble among
    /// milk only one can be placed and 130 stay; with none, nothing is spent.
    /// </summary>
    [Theory]
    [InlineData("a   b   m", 119, 0, 119)]
    [InlineData("a   b   m", 250, 2, 10)]
    [InlineData("a   m   m", 250, 1, 130)]
    [InlineData("m   m   m", 250, 0, 250)]
    public void Each_full_count_becomes_a_rainbow_while_friends_make_room(string drawing, int count, int rainbows, int rest)
    {
        Signs['m'] = Holding(BubbleType.Milk);
        Board(drawing);
        Game.Pops.RainbowCount = count;
        // The phase waits until all have landed.
        Play(Game.Cycle.Do(Game.Cycle.EndTurn));
        Assert.Equal(rainbows, Game.Grid.AllCells.Count(cell => cell.BubbleType == BubbleType.RainbowBomb));
        Assert.Equal(rest, Game.Pops.RainbowCount);
        // The rainbow replaces the bubble in its cell and doesn't lie on top of it.
        Assert.All(Game.Grid.AllCells, cell => Assert.Single(cell.GetBubbles()));
    }

    [Theory]
    [InlineData(BubbleType.MiniBomb, 20)]
    [InlineData(BubbleType.LineBomb, 30)]
    [InlineData(BubbleType.MediumBomb, 30)]
    [InlineData(BubbleType.BigBomb, 40)]
    [InlineData(BubbleType.CrossBomb, 40)]
    [InlineData(BubbleType.MegaBomb, 50)]
    [InlineData(BubbleType.SuperBomb, 50)]
    [InlineData(BubbleType.RainbowBomb, 0)]
    public void Popped_bombs_count_towards_the_next_rainbow(BubbleType bomb, int points)
    {
        Signs['x'] = Holding(bomb);
        Board("x   a");
        // NoAroundPop keeps the pop to the bomb, so the points are its own.
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [At(0, 0).PickBubble()], PopType.NoAroundPop));
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.Equal(points, Game.Pops.RainbowCount);
    }

    [Fact]
    public void A_reserved_place_is_used_once()
    {
        Board("a   b   a   b   a");
        PopManager.ReservedPos.Add(At(6, -3).Pos3);
        // Enough for two rainbows, yet one reserved place yields one rainbow, and the other 120
        // points are kept.
        Game.Pops.RainbowCount = 240;
        Play(Game.Cycle.Do(Game.Cycle.EndTurn));
        Assert.Equal(At(6, -3), Assert.Single(Game.Grid.AllCells, cell => cell.BubbleType == BubbleType.RainbowBomb));
        Assert.Empty(PopManager.ReservedPos);
        Assert.Equal(120, Game.Pops.RainbowCount);
    }

    [Fact]
    public void Nothing_waits_for_rainbows_of_a_stage_that_was_left()
    {
        Board("a   b");
        Game.Pops.RainbowCount = 120;
        // Called directly, not through the phase, so that the test can look while the rainbows are
        // still on their way.
        Game.Pops.OnEndTurn();
        Assert.True(Game.Cycle.IsWaiting());
        Game.OnCloseGameScene();
        Assert.False(Game.Cycle.IsWaiting());
    }
}
