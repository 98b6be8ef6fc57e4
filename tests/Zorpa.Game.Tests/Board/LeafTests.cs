/*
 * Tests a leaf, an object on a cell with a number of lives, through pops of its cell, hammer
 * skills and its placement over several cells. Grow builds the board and must run first, as it
 * fills the field _leaf that the tests read.
 */
namespace Zorpa.Tests;

public sealed class LeafTests : BoardTest
{
    private Leaf? _leaf;

    [Fact]
    public void It_loses_a_life_with_each_pop_of_its_cell_and_falls_with_the_last()
    {
        var cell = Grow(lives: 2);
        cell.OnPop();
        Assert.Equal((1, true), (_leaf!.Life, cell.HasOnCellObject(OnCellObjectType.Leaf)));
        cell.OnPop();
        // One pop more than there are lives: Life must stop at 0, and the result must count 2, the
        // lives lost, not 3.
        cell.OnPop();
        Assert.Equal((0, false), (_leaf.Life, cell.HasOnCellObject()));
        Assert.Equal(2, Assert.Single(Game.Pops.GetAccumulatedGameResult()).Count);
        // The leaf leaves its cell at once, but its object stays active while it falls and is
        // switched off between step 59 and step 61.
        Host.Step(59);
        Assert.True(_leaf.Object.IsActive);
        Host.Step(2);
        Assert.False(_leaf.Object.IsActive);
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(SkillUseType.HAMMER, 2)]
    [InlineData(SkillUseType.BIG_HAMMER, 0)]
    public void A_big_hammer_takes_all_its_lives(SkillUseType hammer, int left)
    {
        Grow(lives: 3);
        _leaf!.UseSkill(hammer, 0.2f);
        // The hit waits for the delay of 0.2 seconds, so no life is gone yet; the 13 steps that
        // follow carry the clock past it.
        Assert.Equal(3, _leaf.Life);
        Host.Step(13);
        Assert.Equal(left, _leaf.Life);
    }

    [Fact]
    public void What_lies_over_several_cells_lies_in_their_middle()
    {
        Grow(lives: 1);
        var (far, farther) = (At(2, 0), At(2, -1));
        _leaf!.AddParent(far);
        // The same cell again must change nothing. Counted twice, it would pull the mean to two
        // thirds of the way instead of the half.
        _leaf.AddParent(far);
        var middle = (At(0, 0).Transform.Position + far.Transform.Position) / 2;
        Assert.Equal((middle.X, middle.Y), (_leaf.Transform.Position.X, _leaf.Transform.Position.Y));
        // This call enters the leaf in a third cell but leaves it where it is, so the old middle
        // is still expected.
        _leaf.AddParentWithoutUpdatePosition(farther);
        Assert.Equal((middle.X, middle.Y), (_leaf.Transform.Position.X, _leaf.Transform.Position.Y));
        Assert.Equal([1, 1], new[] { far, farther }.Select(cell => cell.AllOnCellObjectInfos.Count));
    }

    private Cell Grow(int lives)
    {
        Signs['l'] = new Unit { OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf, Value = lives }] };
        Board("""
            a   b
              c
            l   d
            """);
        _leaf = (Leaf)At(0, 0).TopObject!;
        return At(0, 0);
    }
}
