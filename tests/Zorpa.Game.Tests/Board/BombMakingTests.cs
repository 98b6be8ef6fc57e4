/*
 * Checks which bomb a match leaves behind, where it comes to lie, and when bubbles count as a row.
 * The tests announce a match to Game.Pops through the Match below and then run the Pop phase
 * alone, so nothing flows in before they look.
 */
namespace Zorpa.Tests;

public sealed class BombMakingTests : BoardTest
{
    private const string Field = """
        ?   ?   ?   ?
          ?   ?   ?
        ?   ?   ?   ?
          ?   ?   ?
        ?   ?   ?   ?
        """;

    /// <summary>
    /// Three leave nothing, 4 to 6 each have a bomb of their own, and from 7 on it stays a
    /// MegaBomb. It lies in the first cell of the match.
    /// </summary>
    [Theory]
    [InlineData(3, null)]
    [InlineData(4, BubbleType.MiniBomb)]
    [InlineData(5, BubbleType.LineBomb)]
    [InlineData(6, BubbleType.BigBomb)]
    [InlineData(7, BubbleType.MegaBomb)]
    [InlineData(9, BubbleType.MegaBomb)]
    public void The_larger_a_match_the_larger_its_bomb(int count, BubbleType? bomb)
    {
        Board(Field);
        var cells = Game.Grid.AllCells[..count];
        Match(cells);
        Play(PopNow());
        // It is there before anything can flow into its place.
        Assert.Equal(bomb, cells[0].Bubble?.BubbleType);
        Assert.All(cells[1..], cell => Assert.False(cell.HasBubble()));
        if (bomb is not null) Assert.Contains(cells[0], Game.Grid.ChangedCellList);
    }

    /// <summary>
    /// The last number is the bomb's place in the match. A friend in ice counts for the size but
    /// gives no room: "iaaaa" is worth five, and the bomb lies at place 1. Milk doesn't count, so
    /// "maaa" is only a match of three.
    /// </summary>
    [Theory]
    [InlineData("iaaaa", BubbleType.LineBomb, 1)]
    [InlineData("iaaa", BubbleType.MiniBomb, 1)]
    [InlineData("maaa", null, 0)]
    [InlineData("iiii", null, 0)]
    public void Only_friends_make_room_for_a_bomb(string match, BubbleType? bomb, int place)
    {
        Signs['m'] = Holding(BubbleType.Milk);
        // Side by side, but not as a match that pops at the start.
        Board(string.Join("   ", match.ToCharArray()));
        // Three blanks leave a column free between neighbours. Sign i stands in column 2 * i on
        // the lowest line, so its z is -i.
        var cells = Enumerable.Range(0, match.Length).Select(i => At(2 * i, -i)).ToList();
        Match(cells);
        Play(PopNow());
        Assert.Equal(bomb, cells.Select(cell => cell.Bubble?.BubbleType).FirstOrDefault(type => type?.IsSpecialBomb() ?? false));
        if (bomb is not null) Assert.Equal(bomb, cells[place].BubbleType);
    }

    [Fact]
    public void A_bomb_whose_place_was_taken_meanwhile_comes_to_lie_beside_it()
    {
        Board(Field);
        var cells = Game.Grid.AllCells[..4];
        Match(cells);
        var phase = Util.Run(PopNow())!;
        // The phase is stopped halfway, after the match began to pop but before the bomb is there,
        // so that a box can take its place.
        Host.Step(3);
        cells[0].Bubble = Game.BubbleFactory.BuildBubble(BubbleType.Box);
        Assert.True(Host.StepUntil(() => !phase.IsRunning));

        Assert.Equal(BubbleType.Box, Assert.Single(cells[0].GetBubbles()).BubbleType);
        var bomb = Assert.Single(Game.Grid.AllCells, cell => cell.BubbleType == BubbleType.MiniBomb);
        Assert.Single(bomb.GetBubbles());
        // The bomb moves to a cell next to the one it was meant for, and shares neither cell with
        // another bubble.
        Assert.Equal(1, Pos3.Distance(bomb.Pos3, cells[0].Pos3));
    }

    /// <summary>
    /// Three places as pairs of x and z. A row keeps the named coordinate and has no gap: z of 0,
    /// 1, 2 passes for X, and 0, 1, 3 fails. For Y the sum of x and z stays the same. DontCare
    /// takes any places.
    /// </summary>
    [Theory]
    [InlineData(Pos3Direction.X, 0, 0, 0, 1, 0, 2, true)]
    [InlineData(Pos3Direction.X, 0, 0, 0, 1, 0, 3, false)]
    [InlineData(Pos3Direction.Y, 0, 0, 1, -1, 2, -2, true)]
    [InlineData(Pos3Direction.Z, 0, 0, 1, 0, 2, 0, true)]
    [InlineData(Pos3Direction.Z, 0, 0, 0, 1, 0, 2, false)]
    [InlineData(Pos3Direction.DontCare, 0, 0, 5, 5, 9, 9, true)]
    public void A_pattern_can_ask_for_a_row(Pos3Direction direction, int x1, int z1, int x2, int z2, int x3, int z3, bool passes)
    {
        // The middle place goes first, so the check can't rely on the bubbles coming in order.
        var places = new[] { (x2, z2), (x1, z1), (x3, z3) };
        List<Bubble> bubbles = [.. places.Select(place => new SceneObject("Bubble").Add<Bubble>())];
        for (var i = 0; i < places.Length; i++) bubbles[i].Pos3 = new Pos3(places[i].Item1, -places[i].Item1 - places[i].Item2);
        var pattern = new PopManager.BasePatternChecker { MatchingNum = 3, Direction = direction };
        Assert.Equal(passes, pattern.IsPassed(bubbles));
    }

    /// <summary>
    /// The cells needn't touch or share a colour, because the match is declared and not searched
    /// for. Nothing pops until the Pop phase runs.
    /// </summary>
    private static void Match(List<Cell> cells) =>
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [.. cells.Select(cell => cell.PickBubble())], PopType.Matching3));

    private static System.Collections.IEnumerator PopNow() => Game.Cycle.Do(Game.Cycle.Pop);
}
