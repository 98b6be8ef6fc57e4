/*
 * Checks two ways of working on chosen cells. The first test lifts images to other drawing layers
 * and puts them back, reading them through Layers. The hammer tests use Struck, which gives both
 * bubbles of a cell one shared reaction that notes each blow. Whether that reaction also picks the
 * bubble decides if a big hammer gets anywhere.
 */
namespace Zorpa.Tests;

/// <summary>Cells are lifted above a dimmed screen, marked, and struck by hammers.</summary>
public sealed class CellSelectionTests : BoardTest
{
    public CellSelectionTests() =>
        Signs['l'] = new Unit { OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf }] };

    [Fact]
    public void Items_lift_what_they_can_hit_and_tutorials_the_whole_board()
    {
        Board("""
            v

            a

            l
            """);
        var (builder, bubble, leaf) = (At(0, 2), At(0, 1), At(0, 0));
        // Kept before anything is lifted, as the measure for the restoration at the end.
        var plain = Game.Grid.AllCells.ConvertAll(cell => Layers(cell));

        Game.Grid.PullUpToSelectLayer(SkillTargetType.ITEM_REMOVE);
        Assert.Equal("Stage, TutorialBubble", Layers(bubble));
        Assert.Equal("Stage, TutorialOverCell", Layers(leaf));
        // Called while the cells are still lifted for an item. The restoration must lead back to
        // the first state, so the layers in between may not be taken for the original ones.
        Game.Grid.PullUpToTutorialEmphasis();
        Assert.Equal("TutorialStage, TutorialBubble", Layers(bubble));
        Assert.DoesNotContain("Tutorial", Layers(builder));
        Game.Grid.RestoreTutorialEmphasis();
        Assert.Equal(plain, Game.Grid.AllCells.ConvertAll(cell => Layers(cell)));
    }

    [Fact]
    public void A_big_hammer_strikes_down_to_the_last_bubble_and_a_hammer_only_the_first()
    {
        var (cell, strikes) = Struck(new PickedByHammer());
        cell.Bubble!.Life = 2;
        cell.UseSkill(SkillUseType.HAMMER, 0);
        Assert.Equal([BubbleType.Ice], strikes);

        // The first hammer used up one of the two hits. Starting again from zero, the big one
        // needs two blows for the ice and one for the friend, three in all.
        cell.Bubble.PickCount = 0;
        strikes.Clear();
        cell.UseSkill(SkillUseType.BIG_HAMMER, 0);
        Assert.Equal([BubbleType.Ice, BubbleType.Ice, BubbleType.Normal], strikes);
        Assert.False(cell.HasBubble());
    }

    [Fact]
    public void A_big_hammer_gives_up_on_what_never_leaves()
    {
        var (cell, strikes) = Struck(new ListedStrikes());
        cell.UseSkill(SkillUseType.BIG_HAMMER, 0);
        // This reaction only takes notes, so the bubbles stay however often they are struck. The
        // call has to return by itself, and the number of blows is left open.
        Assert.NotEmpty(strikes);
        Assert.Equal(2, cell.GetBubbles().Count);
    }

    /// <summary>A cell with ice over a plain bubble, and the kinds that a hammer has hit there.</summary>
    private (Cell Cell, List<BubbleType> Strikes) Struck(ListedStrikes reaction)
    {
        Board("i");
        var cell = At(0, 0);
        var material = new BubbleMaterial { HammerUsed = [new() { Component = reaction }], BigHammerUsed = [new() { Component = reaction }] };
        // Both bubbles get the same material, so the blows land in one list in the order they
        // fell.
        foreach (var bubble in cell.GetBubbles()) bubble.Material = material;
        return (cell, reaction.Strikes);
    }

    private class ListedStrikes : BaseBubbleComponent
    {
        public List<BubbleType> Strikes { get; } = [];

        public override void DoAction(Bubble bubble, object?[] args) => Strikes.Add(bubble.BubbleType);
    }

    private sealed class PickedByHammer : ListedStrikes
    {
        public override void DoAction(Bubble bubble, object?[] args)
        {
            base.DoAction(bubble, args);
            // Picks through the grid, which costs the bubble a hit and removes it with the last
            // one.
            Game.Grid.PickBubbleAt(bubble.Pos3);
        }
    }

    private static string Layers(Cell cell)
    {
        List<Image> images = [];
        // Hidden images count too, or a layer that was not restored could go unnoticed.
        cell.Object.FindAll(images, withInactive: true);
        return string.Join(", ", images.Select(image => image.DrawingLayer).Distinct());
    }
}
