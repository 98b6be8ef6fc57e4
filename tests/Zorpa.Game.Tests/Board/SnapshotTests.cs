/*
 * Checks that the grid can record its cells and bring them back after they were changed.
 * GetGridInfos describes each cell by a position and by infos on its bubbles and the objects on
 * it; Restore compares such a record with what the cell holds now and makes up the difference. The
 * infos are compared by value, which lets a test set a record from before beside a fresh one.
 */
namespace Zorpa.Tests;

public sealed class SnapshotTests : BoardTest
{
    [Fact]
    public void A_cell_gets_back_what_it_held()
    {
        // Three layers in one cell: a coloured bubble, ice above it and a leaf with a value of its
        // own.
        Signs['x'] = new Unit
        {
            Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.BUBBLE_A }, new QuentaStage_Bubble { BubbleType = BubbleType.Ice }],
            OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf, Value = 2 }],
        };
        Board("x\n\nb\n\no");
        var (cell, leaf) = (At(0, 2), At(0, 2).TopObject!);
        var ice = cell.Bubble!;
        (ice.Life, leaf.Life) = (2, 2);
        var plain = cell.BaseTypeBubble!;
        var before = Game.Grid.GetGridInfos();
        // The bubbles of a cell are listed from the top down, so the ice comes before the colour
        // it covers.
        Assert.Equal([BubbleType.Ice, BubbleType.Normal], before.Single(info => info.Pos == cell.Pos3).BubbleRestoreInfos.Select(info => info.BubbleType));

        // Changes each kind of thing that was recorded: a life, an object that is taken away, and
        // a cell that was empty and is now filled.
        ice.Life = 1;
        leaf.Life = 0;
        cell.PopCellObject(leaf);
        leaf.Deactive();
        At(0, 0).PushBubble(Game.BubbleFactory.BuildBubble());
        before.ForEach(Game.Grid.Restore);

        Assert.Equal(before.SelectMany(info => info.BubbleRestoreInfos), Game.Grid.GetGridInfos().SelectMany(info => info.BubbleRestoreInfos));
        Assert.Equal((BubbleType.Ice, 2), (cell.Bubble!.BubbleType, cell.Bubble.Life));
        // What hasn't changed is left alone: taking it away would count for the goals.
        Assert.Contains(plain, cell.GetBubbles());
        // The same leaf comes back, active again and with its old life, instead of a new one.
        Assert.Equal((leaf, 2, true), (cell.TopObject, leaf.Life, leaf.Object.IsActive));
        // Restoring also removes: the cell was recorded as empty, so the added bubble has to go.
        Assert.Null(At(0, 0).BubbleID);
    }

    [Fact]
    public void A_bubble_made_anew_keeps_what_its_map_said()
    {
        Signs['t'] = new Unit { Bubbles = [new QuentaStage_Bubble { BubbleType = BubbleType.ElectronicTower, Value = 10302 }] };
        Board("t   b");
        var held = Game.Grid.GetGridInfos().Single(info => info.Pos == Pos3.Zero);
        // Leaves nothing to reuse, so Restore has to build the tower from the record, including
        // the value 10302 that the map gave it.
        At(0, 0).PickAllBubbles();
        Game.Grid.Restore(held);
        Assert.Equal((BubbleType.ElectronicTower, 10302), (At(0, 0).BubbleType, At(0, 0).Bubble!.Value));
    }

    [Fact]
    public void A_bubble_that_cannot_be_made_keeps_no_other_from_coming_back()
    {
        Board("a   b");
        var held = Game.Grid.GetGridInfos().Single(info => info.Pos == Pos3.Zero);
        // No asset exists for type 77. It stands first in the list, so the "a" can return only if
        // the failure is logged and the rest still handled.
        held.BubbleRestoreInfos.Insert(0, new RestoreBubbleInfo((BubbleType)77, 1, null));
        At(0, 0).PickAllBubbles();
        Game.Grid.Restore(held);
        Assert.Equal('a', Sign(At(0, 0)));
        Assert.Contains(Logged, text => text.Contains("specialbubbles/77", StringComparison.Ordinal));
    }

    [Fact]
    public void Records_are_equal_by_what_they_tell()
    {
        var ice = new RestoreBubbleInfo(BubbleType.Ice, 2, new BubbleID("Ice"));
        Assert.Equal(ice, new RestoreBubbleInfo(BubbleType.Ice, 2, new BubbleID("Ice")));
        Assert.Equal(ice.GetHashCode(), new RestoreBubbleInfo(BubbleType.Ice, 2, new BubbleID("Ice")).GetHashCode());
        Assert.NotEqual(ice, new RestoreBubbleInfo(BubbleType.Ice, 1, new BubbleID("Ice")));
        Assert.NotEqual(ice, new RestoreBubbleInfo(BubbleType.Ice, 2, null));
        // The cast picks the overload for the record's own type; without it null could also mean a
        // plain object.
        Assert.False(ice.Equals((RestoreBubbleInfo?)null));
        Assert.Equal(new RestoreOnCellObjectInfo(OnCellObjectType.Leaf, 2), new RestoreOnCellObjectInfo(OnCellObjectType.Leaf, 2));
        Assert.NotEqual(new RestoreOnCellObjectInfo(OnCellObjectType.Leaf, 2), new RestoreOnCellObjectInfo(OnCellObjectType.Slime, 2));
    }
}
