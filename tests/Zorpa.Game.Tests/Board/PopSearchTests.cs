/*
 * Asks the grid which cells belong together and which groups it hands over to be popped. Boards
 * are drawn with the base class and then changed with Lay, which marks cells as changed.
 * PopsOfThisPass puts a ListedPops in the place of Game.Pops and runs the search once, so a test
 * sees the infos themselves and nothing is played.
 */
namespace Zorpa.Tests;

/// <summary>Groups of one colour are found wherever something changed, and each of them pops once.</summary>
public sealed class PopSearchTests : BoardTest
{
    /// <summary>
    /// The middle cell At(1, 0) touches the other four, so its colour alone decides which of them
    /// are joined.
    /// </summary>
    private const string Kite = """
        a   a
          b
        a   c
        """;

    /// <summary>
    /// The cell counts itself: "a" joins three neighbours and gives 4, "c" joins one and gives 2,
    /// while "b" and "h" find none and give 1.
    /// </summary>
    [Theory]
    [InlineData("a", 4)]
    [InlineData("b", 1)]
    [InlineData("c", 2)]
    [InlineData("h", 1)]
    public void A_cell_tells_how_many_would_match_if_it_had_a_colour(string colour, int count)
    {
        Board(Kite);
        Assert.Equal(count, At(1, 0).GetPopCountByBubbleID(ColourOf(colour[0])));
    }

    [Fact]
    public void Empty_cells_and_obstacles_hold_groups_apart()
    {
        Signs['x'] = Holding(BubbleType.Box);
        Board("""
              o   a
            a   x   a
            """);
        var grid = Game.Grid;
        // At(3, -1) and At(4, -2) touch and count 2 each. The box, the empty cell and the lone
        // bubble at At(0, 0) count 1, that is, just themselves.
        Assert.Equal([1, 2, 1, 1, 2], new[] { At(0, 0), At(3, -1), At(2, -1), At(1, 0), At(4, -2) }.Select(grid.CalculatePopCount));
        Assert.Equal(0, grid.CalculatePopCount(null));
        // The empty cell is found by the type Normal although it holds no bubble. The next normal
        // bubble, At(3, -1), is two steps from it, so the search ends there.
        Assert.Equal([At(1, 0)], grid.ConnectedCellsByBubbleTypeWithoutStartCell(At(0, 0), BubbleType.Normal));
    }

    [Fact]
    public void A_group_pops_once_however_often_its_cells_changed()
    {
        Board(Kite);
        // Marks the cells before and after the change, so that the four of the group are reported
        // repeatedly within one pass.
        Game.Grid.ReadyToCheckPopAllCells();
        Lay('a', At(1, 0));
        Game.Grid.ReadyToCheckPopAllCells();

        Assert.True(Game.Grid.ExsitPop());
        var pop = Assert.Single(PopsOfThisPass());
        Assert.Equal(4, pop.AllBubbles.Distinct().Count());
        // The search itself takes the bubbles out of their cells; only the "c" stays, and a second
        // pass has nothing to find.
        Assert.Equal([At(2, -1)], Game.Grid.AllCells.Where(cell => cell.HasBubble()));
        Assert.Empty(PopsOfThisPass());
    }

    [Fact]
    public void Groups_pop_one_after_another_in_the_order_in_which_they_changed()
    {
        Board("""
              h   h   h
            a   a   b   b
            """);
        // Forgets what drawing the board has marked, so that the two changes below alone set the
        // order.
        Game.Grid.IgnorePop();
        Lay('b', At(5, -2));
        Lay('a', At(1, 0));

        var pops = PopsOfThisPass();
        // The "b" was laid first and pops at once; the group of "a" follows 0.1 s later, although
        // it stands further left.
        Assert.Equal([0, 0.1f], pops.Select(pop => pop.PopList![0].DelayTime));
        Assert.Equal([ColourOf('b'), ColourOf('a')], pops.Select(pop => pop.BubbleHash));
        Assert.All(pops, pop => Assert.Equal(3, pop.AllBubbles.Count));
    }

    [Fact]
    public void Covered_bubbles_match_by_the_colour_below_unless_that_matches_nothing()
    {
        Board(Kite);
        Lay('a', At(1, 0));
        var cells = At(1, 0).GetConnectedCellsByBubbleID(ColourOf('a'));
        var bases = cells.ConvertAll(cell => cell.Bubble!);
        var cover = new BubbleMaterial { IsMatchable = true, IsUseBaseBubbleType = true };
        // Ice on all four cells hides the colours, and its material tells the search to match by
        // the bubble below.
        foreach (var cell in cells)
        {
            cell.PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.Ice, null));
            cell.Bubble!.Material = cover;
        }
        // Kept so that the same bubbles can get their colour back after the stone has been tried.
        var colour = bases[0].Material;
        var stone = new BubbleMaterial { IsBaseBubbleType = true };

        bases.ForEach(bubble => bubble.Material = stone);
        Game.Grid.ReadyToCheckPopAllCells();
        Assert.Empty(PopsOfThisPass());

        bases.ForEach(bubble => bubble.Material = colour);
        Game.Grid.ReadyToCheckPopAllCells();
        Assert.All(Assert.Single(PopsOfThisPass()).AllBubbles, bubble => Assert.Equal(BubbleType.Ice, bubble.BubbleType));
        // The pop took the ice and left the bubbles below it in their cells.
        Assert.Equal(bases, cells.ConvertAll(cell => cell.Bubble!));
    }

    [Fact]
    public void Every_cell_of_the_board_belongs_to_one_group()
    {
        Board(Kite);
        Lay('a', At(1, 0));
        var groups = Game.Grid.GetCellConnectionListWithCount(1);
        // Groups come in another order than cells, so both sides are sorted by key. A cell that
        // was missing or stood in two groups would make the lists differ.
        Assert.Equal(Game.Grid.AllCells.OrderBy(cell => cell.Pos3.ToKey()), groups.SelectMany(group => group).OrderBy(cell => cell.Pos3.ToKey()));
        Assert.Equal(4, Assert.Single(Game.Grid.GetCellConnectionListWithCount(2)).Count);
    }

    /// <summary>
    /// Counts from 'a', so 'a' is index 0 and 'h' is index 7 of the factory's colours.
    /// </summary>
    private static BubbleID ColourOf(char sign) => Game.BubbleFactory.IndexToBubbleHash(sign - 'a')!;

    private static void Lay(char colour, Cell cell) => cell.Bubble = Game.BubbleFactory.BuildBubble(ColourOf(colour), BubbleType.Normal, null);

    private static List<BubblePopInfo> PopsOfThisPass()
    {
        // A new list for each call, so that infos of an earlier pass can't be mistaken for those
        // of this one.
        var pops = new SceneObject("Pops").Add<ListedPops>();
        Game.Pops = pops;
        Game.Grid.PushPopListByChangedCellList();
        return pops.Infos;
    }

    private sealed class ListedPops : PopManager
    {
        public List<BubblePopInfo> Infos { get; } = [];

        /// <summary>
        /// Doesn't call the base method, so the info is kept for the test and no pop is started.
        /// </summary>
        public override void PushPopInfo(BubblePopInfo info) => Infos.Add(info);
    }
}
