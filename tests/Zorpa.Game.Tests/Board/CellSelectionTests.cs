namespace Zorpa.Tests;

/// <summary>Cells are lifted above a dimmed screen, marked, and struck by hammers.</summary>
public sealed class CellSelectionTests : BoardTest
{
    public CellSelectionTests()
    {
        Signs['l'] = new Unit { OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf }] };
        Signs['i'] = new Unit { Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.BUBBLE_A }, new QuentaStage_Bubble { BubbleType = BubbleType.Ice }] };
    }

    [Fact]
    public void Items_lift_what_they_can_hit_and_tutorials_the_whole_board()
    {
        Board("""
            v

            a

            l
            """);
        var (builder, bubble, leaf) = (At(0, 2), At(0, 1), At(0, 0));
        var plain = Game.Grid.AllCells.ConvertAll(cell => Layers(cell));

        Game.Grid.PullUpToSelectLayer(SkillTargetType.ITEM_REMOVE);
        Assert.Equal("Stage, TutorialBubble", Layers(bubble));
        Assert.Equal("Stage, TutorialOverCell", Layers(leaf));
        Game.Grid.PullUpToTutorialEmphasis();
        Assert.Equal("TutorialStage, TutorialBubble", Layers(bubble));
        Assert.DoesNotContain("Tutorial", Layers(builder));
        Game.Grid.RestoreTutorialEmphasis();
        Assert.Equal(plain, Game.Grid.AllCells.ConvertAll(cell => Layers(cell)));
    }

    private static string Layers(Cell cell)
    {
        List<Image> images = [];
        cell.Object.FindAll(images, withInactive: true);
        return string.Join(", ", images.Select(image => image.DrawingLayer).Distinct());
    }
}
