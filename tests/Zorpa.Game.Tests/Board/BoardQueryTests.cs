/*
 * Checks the queries of the cell grid: which cells or bubbles they find, in which order, and
 * whether they take bubbles away. Most tests draw a board with Board, ask Game.Grid and compare
 * cells by position, and Steps turns those into offsets from Middle. Queries named Pick for
 * bubbles change the board, so the order of calls matters within a test. Lists of bare places come
 * from static methods of CellGrid and need no board.
 */
namespace Zorpa.Tests;

/// <summary>Where skills, items and bombs find their cells, in the order in which they strike.</summary>
public sealed class BoardQueryTests : BoardTest
{
    /// <summary>
    /// Nineteen cells: one in the middle, a ring of 6 and a ring of 12.
    /// </summary>
    private const string Hive = """
            ?
          ?   ?
        ?   ?   ?
          ?   ?
        ?   ?   ?
          ?   ?
        ?   ?   ?
          ?   ?
            ?
        """;

    /// <summary>
    /// Heights count from the lowest cell of the left column, two lines below the middle one.
    /// Column 2 at 2 half cells gives y = -(2 + 2) / 2 = -2, and z = 0 follows because the three
    /// add up to 0.
    /// </summary>
    private static readonly Pos3 Middle = new(2, -2, 0);

    [Fact]
    public void Rings_are_walked_counter_clockwise_and_looked_up_at_every_walk()
    {
        Board(Hive);
        var ring = Game.Grid.CellsOnRing(Middle, 1);
        Pos3[] expected = [Pos3.RightUp, Pos3.Up, Pos3.LeftUp, Pos3.LeftDown, Pos3.Down, Pos3.RightDown];
        Assert.Equal(expected, Steps(ring));
        Game.Grid.RemoveCell(Game.Grid.GetCell(Middle + Pos3.Up)!);
        // The same ring object is walked again after a cell was removed. It skips that cell now,
        // so it searches the grid at each walk and keeps no list.
        Assert.Equal(expected.Except([Pos3.Up]), Steps(ring));

        var wide = Steps(Game.Grid.CellsOnRing(Middle, 2));
        Assert.Equal(Pos3Shape.Circle(2), wide);
        // Nearer rings come first, here the 5 cells left of the inner ring and then the 12 of the
        // outer. The middle itself is left out, yet a range of 0 yields just the middle.
        Assert.Equal(expected.Except([Pos3.Up]).Concat(wide), Steps(Game.Grid.NeighborCellsWithinRange(Middle, 2)));
        Assert.Equal([Pos3.Zero], Steps(Game.Grid.NeighborCellsWithinRange(Middle, 0)));
        Assert.Empty(Game.Grid.NeighborCellsWithinRange(new Pos3(9, 9), 2));
    }

    [Fact]
    public void Lines_go_through_the_cell_and_arms_only_to_the_named_side()
    {
        Board(Hive);
        var grid = Game.Grid;
        Assert.Equal([-2, -1, 0, 1, 2], Steps(grid.LineOf(Middle, Pos3Direction.X)).Select(step => step.z).Order());
        // The line is asked for but not walked, so the exception has to come from the call itself
        // and not from the first step.
        Assert.Equal("direction", Assert.Throws<ArgumentOutOfRangeException>(() => grid.LineOf(Middle, Pos3Direction.DontCare)).ParamName);
        Assert.Equal([Pos3.Up, Pos3.Up * 2], Steps(grid.PickUpCells(Middle, 2)).OrderBy(step => step.z));
        Assert.Equal([Pos3.LeftUp], Steps(grid.PickLeftUpCells(Middle, 1)));
        Assert.Equal([Pos3.RightUp], Steps(grid.PickRightUpCells(Middle, 1)));

        var above = grid.GetCell(Middle + Pos3.Up)!;
        // With two lives this bubble outlasts one pick. The first call returns both bubbles above
        // the middle but leaves this one in its cell, and the second returns it alone and empties
        // the cell. The middle, where the arm starts, is never touched.
        above.Bubble!.Life = 2;
        Assert.Equal(2, grid.PickUpBubbles(Middle, 2).Count);
        Assert.True(above.HasBubble());
        Assert.Equal([above.Bubble], grid.PickUpBubbles(Middle, 2));
        Assert.False(above.HasBubble());
        Assert.True(grid.GetCell(Middle)!.HasBubble());
    }

    [Fact]
    public void Cells_come_in_the_order_in_which_the_board_got_them()
    {
        Signs['l'] = new Unit
        {
            Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.BUBBLE_B }],
            OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf }],
        };
        Signs['m'] = Holding(BubbleType.MiniBomb);
        Board("""
            l   a   o
              m   l
            a   o   m
            """);
        var grid = Game.Grid;
        // Each cell has the number that it has in the drawing. Empty ones are made last.
        List<Cell> cells = [At(0, 1), At(2, 0), At(4, -1), At(1, 0), At(3, -1), At(0, 0), At(2, -1), At(4, -2)];
        // The eight cells have one digit each, so a string shows both what was found and in which
        // order. IndexOf gives -1 for null, which turns into 0: the two zeros in "125600" are the
        // empty cells.
        string Numbers(IEnumerable<Cell?> found) => string.Concat(found.Select(cell => cells.IndexOf(cell!) + 1));
        string NumbersOf(IEnumerable<Bubble?> found) => Numbers(found.Select(bubble => bubble?.ParentCell));
        Pos3 first = At(0, 0).Pos3, last = At(4, -2).Pos3;
        // Asked for once and walked twice in the table below. It finds "26" at first and nothing
        // at the end, because the Pick rows between have taken those bubbles. The rows are worked
        // out from top to bottom and can't be reordered freely.
        var colour = grid.CellsOfColor(Id('a'));

        (string Expected, string Found)[] answers =
        [
            ("12456837", Numbers(grid.AllCells)),
            ("16", Numbers(grid.LineOf(first, Pos3Direction.X))),
            ("258", Numbers(grid.LineOf(last, Pos3Direction.Y))),
            ("246", Numbers(grid.LineOf(first, Pos3Direction.Z))),
            ("1", Numbers(grid.PickUpCells(first, 2))),
            ("25", Numbers(grid.PickLeftUpCells(last, 2))),
            ("24", Numbers(grid.PickRightUpCells(first, 2))),
            ("", Numbers(grid.PickRightUpCells(new Pos3(-1, 1), 2))),
            ("26", Numbers(colour)),
            ("15", Numbers(grid.GetAllObjectAttachedCells(OnCellObjectType.Leaf))),
            ("125600", NumbersOf(grid.GetBubbleByType(BubbleType.Normal))),
            ("48", NumbersOf(grid.GetSpecialBombs())),
            ("48", NumbersOf(grid.PickBubblesWithBubbleType(BubbleType.MiniBomb))),
            ("62", NumbersOf(grid.PickBubblesWithCellList([At(0, 0), At(2, -1), At(2, 0)]))),
            ("15", NumbersOf(grid.PickBubblesWithType(Id('b')))),
            ("", Numbers(colour)),
        ];
        Assert.All(answers, answer => Assert.Equal(answer.Expected, answer.Found));
        // The Pick rows took cells 4 and 8, then 6 and 2, then 1 and 5, which are all six that
        // held a bubble.
        Assert.Empty(grid.AllBubbles);
    }

    [Fact]
    public void A_thing_over_several_cells_is_found_once_and_while_one_of_them_shows_it()
    {
        Board("""
            a   b
              c
            """);
        var grid = Game.Grid;
        // One leaf lies on two cells, and the cover with the higher order hides it on the first.
        // The second still shows it, so it is found, and once although it has two parents.
        var (wide, cover) = (Lay(OnCellObjectType.Leaf, 0, At(0, 0), At(2, -1)), Lay(OnCellObjectType.Bingo, 1, At(0, 0)));
        Assert.Equal([wide], grid.GetOnCellObjectByType(OnCellObjectType.Leaf));
        // Now both of its cells are covered, and only the search that ignores depth still finds
        // it.
        cover.AddParent(At(2, -1));
        Assert.Empty(grid.GetOnCellObjectByType(OnCellObjectType.Leaf));
        Assert.Equal([wide], grid.GetOnCellObjectByTypeIgnoreDepth(OnCellObjectType.Leaf));
        Assert.Equal([cover], grid.GetAllOnCellObject(OnCellObjectType.Bingo));
    }

    [Fact]
    public void A_row_wavers_outwards_from_its_start()
    {
        Board(Hive);
        Pos3[] row = [Pos3.Zero, Pos3.LeftUp, Pos3.RightUp, new(-2, 1), new(2, -1)];
        // On the board the left side comes first, while the bare list below begins with the right.
        // Both calls give five places: 4 counts the cells besides the start, 2 those on each side.
        Assert.Equal(row, Steps(Game.Grid.ZigzagLineOf(Middle, 4)));
        Assert.Equal([Pos3.Zero, row[2], row[1], row[4], row[3]], Cell.CellGrid.GetHorizontalCells(2));
    }

    [Fact]
    public void Places_are_listed_down_and_up_by_turns_and_round_from_the_top()
    {
        Assert.Equal([Pos3.Zero, Pos3.Down, Pos3.Up, Pos3.Down * 2, Pos3.Up * 2], Cell.CellGrid.GetVerticalCells(2));
        Assert.Equal(Pos3Helper.NeiborPos3List, Cell.CellGrid.RingPosList(1));
        var ring = Cell.CellGrid.RingPosList(3);
        // A ring of radius 3 has 6 * 3 = 18 places. It begins at the top and goes on towards the
        // lower left, so counter-clockwise.
        Assert.Equal((18, Pos3.Up * 3, Pos3.Up * 3 + Pos3.LeftDown), (ring.Distinct().Count(), ring[0], ring[1]));
        Assert.All(ring, place => Assert.Equal(3, Pos3.Distance(place, Pos3.Zero)));
        // Radius 0 is the middle alone, and a negative radius gives an empty list instead of an
        // exception.
        Assert.Equal([Pos3.Zero], Cell.CellGrid.RingPosList(0));
        Assert.Empty(Cell.CellGrid.RingPosList(-1));
    }

    [Fact]
    public void Chance_takes_each_cell_once_and_no_more_than_there_are()
    {
        Signs['x'] = Holding(BubbleType.Box);
        Board("""
              o   x
            a   b   b
            """);
        var grid = Game.Grid;
        // Nine are asked for, but three cells hold a normal bubble, so three come back. They are
        // sorted because chance decides their order.
        Assert.Equal([At(0, 0), At(2, -1), At(4, -2)], grid.GetRandomCellsHasNormalBubble(9).OrderBy(cell => cell.Pos3.x));
        Assert.Equal(2, grid.GetRandomCellsHasNormalBubble(2).Distinct().Count());
        // Both b bubbles share the excluded colour, which leaves the a.
        Assert.Equal([At(0, 0)], grid.GetRandomCellsHasNoSpecialBubbleWithoutColors(9, [At(2, -1).BubbleID!.BubbleIdStr]));
        Assert.Equal([At(3, -1)], grid.GetRandomCellsHasBubbleInRange(At(2, -1).Pos3, 1, 9, BubbleType.Box));
        Assert.Equal(At(3, -1), grid.GetRandomCellsHasBubbleType(BubbleType.Box));
        Assert.Null(grid.GetRandomCellsHasBubbleType(BubbleType.Milk));
    }

    [Fact]
    public void Rates_tell_how_open_the_board_is()
    {
        Signs['x'] = Holding(BubbleType.Box);
        Board("""
            v       v

            x       a
              o
            b       o
            """);
        foreach (var box in Game.Grid.GetBubbleByType(BubbleType.Box)) box!.Material = new BubbleMaterial();
        // Of the two builders the left has a box right below it: 1 / 2. Of the three bubbles one
        // is a box: 1 / 3. Two of the seven cells, builders included, are empty: 2 / 7. This holds
        // because Fill isn't called, so nothing has flowed in yet.
        Assert.Equal(0.5f, Game.Grid.GetBlockedBuilderRate());
        Assert.Equal(1 / 3f, Game.Grid.GetObstacleBubbleRate());
        Assert.Equal(2 / 7f, Game.Grid.GetOpenCellRate());
        Assert.Equal(0, Game.Grid.GetMissionCellUnderObstaclesRate());
    }

    /// <summary>
    /// The leaf template serves for all types, as its type is overwritten afterwards. One object
    /// gets all the cells as parents, and the order decides what covers what.
    /// </summary>
    private static BaseOnCellObject Lay(OnCellObjectType type, int order, params Cell[] cells)
    {
        var thing = QuentaResources.OnCellObject(OnCellObjectType.Leaf, "Leaf")!.Get<BaseOnCellObject>()!;
        thing.Type = type;
        thing.SetOrder(order);
        foreach (var cell in cells) thing.AddParent(cell);
        return thing;
    }

    private static List<Pos3> Steps(IEnumerable<Cell> cells) => [.. cells.Select(cell => cell.Pos3 - Middle)];
}
