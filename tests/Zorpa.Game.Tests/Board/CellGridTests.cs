/*
 * Checks the grid that owns the cells: looking them up, placing them, adding and removing them,
 * and counting what they hold. Most tests lay the same drawing of three builders above six cells
 * and then ask Game.Grid. Its rows are half a cell apart, so a neighbour in the next column lies
 * half a cell higher or lower.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class CellGridTests : BoardTest
{
    private const string Drawing = """
        v   v
          v
        a   b
          c
        d   e
          f
        """;

    [Fact]
    public void Before_there_is_a_board_nothing_is_found()
    {
        // A grid without a map answers with null, an empty list or zero rather than throwing.
        var grid = new SceneObject("grid").Add<Cell.CellGrid>();
        Assert.Null(grid.GetCell(Pos3.Zero));
        Assert.Empty(grid.AllBubbles);
        Assert.Null(grid.GetTopCell());
        Assert.Equal(Vector3.Zero, grid.GetCenterWorldPosition());
    }

    [Fact]
    public void A_stage_plays_the_first_of_its_grids_and_can_go_on_to_the_next()
    {
        var first = new Pos3(0, -7);
        Map.Templates.AddRange([new Template { Units = [new Unit { Pos = first }] }, new Template()]);
        Board(Drawing);
        var grid = Game.Grid;
        Assert.Equal(2, grid.CellMapList.Count);
        Assert.Equal(first, Assert.Single(grid.AllCells).Pos3);
        Assert.Null(grid.GetCell(Pos3.Zero));

        grid.GoNextGrid();
        // There are only two grids, so the second call has nowhere to go and must leave the last
        // one in place.
        grid.GoNextGrid();
        // The nine cells include the three builders, which GetCellCount leaves out.
        Assert.Equal((9, 6), (grid.AllCells.Count, grid.GetCellCount()));
        Assert.True(At(0, 0).Object.IsActiveInTree);
        Assert.Null(grid.GetCell(first));
    }

    [Fact]
    public void The_board_lies_around_the_middle_of_the_screen()
    {
        Board(Drawing);
        var places = Game.Grid.AllCells.Where(cell => !cell.IsBuilder()).Select(cell => cell.Transform.Position).ToList();
        // The outermost cells lie equally far to the left and right, so their positions cancel
        // out. Builders are left out here, as they would shift the middle upwards.
        Assert.Equal(0, places.Max(place => place.X) + places.Min(place => place.X), 4);
        var middle = 1.1f + IngameCamera.GetCameraPos();
        Assert.Equal(middle, (places.Max(place => place.Y) + places.Min(place => place.Y)) / 2, 4);
        Assert.Equal(middle, Game.Grid.GetCenterWorldPosition().Y, 4);
        // The f hangs half a cell below d and e, which makes it the lowest.
        Assert.Equal(At(1, -1), Game.Grid.GetBottomCell());
    }

    [Fact]
    public void Only_one_cell_lies_at_a_place_and_a_removed_one_is_hidden()
    {
        Board(Drawing);
        var (grid, cell) = (Game.Grid, At(0, 0));
        var second = QuentaResources.Cell(Cell.CellType.NONE)!;
        second.Pos3 = cell.Pos3;
        // The place is taken, so the grid refuses the newcomer and does not become its parent.
        grid.Add(second);
        Assert.Equal(cell, grid.GetCell(cell.Pos3));
        Assert.NotEqual(grid.Object, second.Object.Parent);
        // Removal goes by the cell and not by its place: a stranger with the same position must
        // not drive out the one that lies there.
        grid.RemoveCell(second);
        Assert.Equal(cell, grid.GetCell(cell.Pos3));

        grid.RemoveCell(cell);
        Assert.Null(grid.GetCell(cell.Pos3));
        Assert.False(cell.Object.IsActive);
        grid.Add(second);
        // Adding also moves the cell to its spot on the board, which the refused attempt did not
        // have to do.
        Assert.Equal(cell.Transform.Position, second.Transform.Position);
    }

    [Fact]
    public void Nothing_is_shot_at_a_blocked_place()
    {
        Board(Drawing);
        var cell = At(0, 0);
        Game.Grid.AddShootBlockPosition(cell.Pos3);
        Game.Grid.AddShootBlockPosition(cell.Pos3);
        Assert.False(cell.IsShootable());
        // Blocks on a place are not counted: one removal undoes both.
        Game.Grid.RemoveShootBlockPosition(cell.Pos3);
        Assert.True(cell.IsShootable());
    }

    [Fact]
    public void A_kind_counts_once_a_cell()
    {
        Board(Drawing);
        for (var i = 0; i < 2; i++) At(0, 0).PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.Ice, null));
        Assert.Equal(1, Game.Grid.GetObjectCount(BubbleType.Ice));
        // The friend lies under two layers of ice and is still counted by its colour.
        Assert.Equal(1, Game.Grid.GetObjectCount(At(0, 0).BubbleID));
        Assert.Equal(0, Game.Grid.GetObjectCount(OnCellObjectType.Leaf));
    }
}
