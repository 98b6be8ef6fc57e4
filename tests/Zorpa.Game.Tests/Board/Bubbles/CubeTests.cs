/*
 * Checks a cube whose faces each wait for a pop of their own colour on one of their sides. Place
 * puts it in the middle of six bubbles, Pop lets chosen colours pop on chosen sides, and ColourAt
 * asks the cube which colour it still awaits there. The cube leaves its cell when its last face
 * has gone, or at once under a hammer.
 */
namespace Zorpa.Tests;

public sealed class CubeTests : BoardTest
{
    /// <summary>
    /// The letters in the rows below follow this order, beginning at the upper left.
    /// </summary>
    private static readonly Pos3[] Clockwise = [Pos3.LeftUp, Pos3.Up, Pos3.RightUp, Pos3.RightDown, Pos3.Down, Pos3.LeftDown];

    private static CubeBubble Cube => (CubeBubble)At(1, 0).Bubble!;

    [Theory]
    [InlineData(1, "aaaaaa")]
    [InlineData(2, "aaabbb")]
    [InlineData(3, "abbbaa")]
    [InlineData(4, "aabbba")]
    [InlineData(5, "aabbcc")]
    [InlineData(6, "abbcca")]
    public void Its_value_tells_how_it_is_cut(int value, string sides)
    {
        Place(value);
        var colours = Clockwise.Select(ColourAt).ToList();
        var known = colours.Distinct().ToList();
        // Colours become letters in the order they first appear, so only the cut is compared. In
        // "abbbaa" one face runs on from the end of the list to its start.
        Assert.Equal(sides, string.Concat(colours.Select(colour => (char)('a' + known.IndexOf(colour)))));
    }

    [Fact]
    public void A_face_goes_with_its_colour_on_its_side_and_the_cube_with_the_last_one()
    {
        Place(value: 5);
        var cube = Cube;
        var (first, second, third) = (ColourAt(Pos3.Up), ColourAt(Pos3.RightUp), ColourAt(Pos3.Down));

        // Both colours are awaited, but not on these sides, so no face goes.
        Pop((first, Pos3.Down), (third, Pos3.Up));
        Assert.Equal(first, ColourAt(Pos3.LeftUp));
        // One of its two sides is enough to take the whole face.
        Pop((first, Pos3.Up));
        Assert.Null(ColourAt(Pos3.LeftUp));
        Assert.Equal(cube, At(1, 0).Bubble);
        Pop((second, Pos3.RightDown), (third, Pos3.LeftDown));
        Assert.False(At(1, 0).HasBubble());
        Assert.Empty(Logged);
    }

    [Fact]
    public void Cubes_of_one_face_have_all_colours_before_one_comes_again()
    {
        Map.StageBubbleTypeCount = 5;
        Signs['*'] = Holding(BubbleTypeHelper.Cube);
        Board("*\n\n*\n\n*\n\n*\n\n*\n\n*\n\n*");
        // Read from the top down: five cubes use up the five colours, and the next two start over
        // with different ones.
        var colours = Enumerable.Range(0, 7).Select(i => ColourOf((CubeBubble)At(0, 6 - i).Bubble!, Pos3.Up)).ToList();
        Assert.Equal((5, 2), (colours.Take(5).Distinct().Count(), colours.Skip(5).Distinct().Count()));
    }

    [Theory]
    [InlineData(SkillUseType.HAMMER)]
    [InlineData(SkillUseType.BIG_HAMMER)]
    public void A_hammer_breaks_it_whole(SkillUseType hammer)
    {
        Place(value: 5);
        At(1, 0).UseSkill(hammer, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.False(At(1, 0).HasBubble());
    }

    private void Place(int value)
    {
        Signs['*'] = new Unit { Bubbles = [new QuentaStage_Bubble { BubbleType = BubbleTypeHelper.Cube, Value = value }] };
        Board("""
              a
            b   c
              *
            d   e
              f
            """);
    }

    private static BubbleID? ColourAt(Pos3 side) => ColourOf(Cube, side);

    /// <summary>
    /// Null means that the face on this side has gone.
    /// </summary>
    private static BubbleID? ColourOf(CubeBubble cube, Pos3 side) =>
        Game.BubbleFactory.GetAllBubbleHashs().Find(colour => cube.IsWaitingFor(colour, side));

    /// <summary>Bubbles of those colours pop together on those sides of the cube.</summary>
    private void Pop(params (BubbleID? Colour, Pos3 Side)[] friends)
    {
        List<Bubble?> popped = [];
        foreach (var (colour, side) in friends)
        {
            var cell = Game.Grid.GetCell(At(1, 0).Pos3 + side)!;
            // The friend is laid on the neighbouring cell and picked off again, so that it pops
            // from there and the bubble beneath stays.
            cell.PushBubble(Game.BubbleFactory.BuildBubble(colour, BubbleType.Normal, null));
            popped.Add(cell.PickBubble());
        }
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, popped, PopType.Matching3));
        Play(Game.Cycle.Do(Game.Cycle.Pop));
    }
}
