/*
 * Checks what the builders at the top of a column make and how it comes into view. A test gives
 * the sign v a builder of some kind, lays one column of empty cells below it and lets Fill run
 * until they are taken. Cells fill from the bottom, so z = 0 holds what was made first. The last
 * test steps the clock itself, because it is about the way down and not the outcome.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class BuilderTests : BoardTest
{
    private const string Column = "v\n\no\n\no\n\no\n\no\n\no";

    [Theory]
    [InlineData(Cell.CellType.BUBBLE_BUILDER, "ab", "ab")]
    [InlineData(Cell.CellType.LOOP_BUILDER, "ab", "ababa")]
    [InlineData(Cell.CellType.LOOP_BUILDER, "", "")]
    [InlineData(Cell.CellType.WEIGHT_BUILDER, "", "")]
    public void A_list_is_made_from_the_bottom_up_and_chance_does_the_rest(Cell.CellType kind, string list, string expected)
    {
        Signs['v'] = new Unit { CellType = kind, Bubbles = [.. list.Select(Entry)] };
        Board(Column);
        Fill();

        var colours = Enumerable.Range(0, 5).Select(z => At(0, z).BubbleID).ToList();
        // Only as many colours as expected names are compared. The plain builder given ab fixes
        // two cells and leaves three to chance, while the loop fixes five; the next check asks
        // only that those are filled.
        Assert.Equal(expected, string.Concat(colours.Take(expected.Length).Select(Sign)));
        Assert.DoesNotContain(null, colours);
    }

    [Fact]
    public void A_plain_entry_without_a_colour_gets_any()
    {
        Signs['v'] = new Unit { CellType = Cell.CellType.BUBBLE_BUILDER, Bubbles = [new QuentaStage_Bubble()] };
        Board("v\n\no");
        Fill();
        Assert.True(At(0, 0).BubbleID!.IsNormalBubble);
    }

    [Fact]
    public void A_weighted_builder_makes_whole_stacks_and_shows_the_next()
    {
        var stack = new QuentaStage_Bubble_BuildInfo { Bubbles = [Entry('a'), new QuentaStage_Bubble { BubbleType = BubbleType.Ice, Value = 1 }], Weight = 2 };
        var never = new QuentaStage_Bubble_BuildInfo { Bubbles = [Entry('b')] };
        // The entries without a weight stand on both sides of the weighted one, so a draw that
        // slips at either end would bring up a b.
        Signs['v'] = new Unit { CellType = Cell.CellType.WEIGHT_BUILDER, BuildInfos = [never, stack, never] };
        Board("v\n\no\n\no");
        var builder = At(0, 2);
        // Taken before Fill, to prove later that the very bubbles on show are the ones that drop.
        var shown = builder.Object.FindAll<Bubble>();
        Assert.Equal([BubbleType.Normal, BubbleType.Ice], shown.Select(bubble => bubble.BubbleType));
        Assert.All(shown, bubble => Assert.Equal(new Vector3(0.6f), bubble.Transform.LocalScale));

        Fill();

        // The builder lists its stack from the bottom up, GetBubbles from the top down, hence the
        // reversal.
        Assert.Equal(shown, At(0, 0).GetBubbles().AsEnumerable().Reverse());
        Assert.Equal([BubbleType.Ice, BubbleType.Normal], At(0, 1).GetBubbles().Select(bubble => bubble.BubbleType));
        // They may arrive before they have grown up.
        Host.Step(20);
        Assert.All(At(0, 0).GetBubbles(), bubble => Assert.Equal(Vector3.One, bubble.Transform.LocalScale));
        var next = builder.Object.FindAll<Bubble>();
        Assert.Equal(2, next.Count);
        Assert.Empty(next.Intersect(shown));
    }

    /// <summary>Devices without masks would show them there.</summary>
    [Fact]
    public void Bubbles_wait_unseen_above_their_builder()
    {
        Board(Column);
        // The top cell gets its bubble last, so by then all five are assigned, though they still
        // wait one above the other.
        Host.StepUntil(() => At(0, 4).HasBubble());
        var builder = At(0, 5).Transform.Position.Y;
        var waiting = Enumerable.Range(0, 5).Select(z => At(0, z).Bubble!).ToList();
        Assert.Equal([0, 1, 2, 3, 4], waiting.Select(bubble => (int)MathF.Round(bubble.Transform.Position.Y - builder)));
        while (waiting.Exists(bubble => !bubble.Object.IsActive))
        {
            // A bubble may be active only once it has come down to the height of the builder; the
            // small margin allows for rounding.
            Assert.All(waiting, bubble => Assert.True(!bubble.Object.IsActive || bubble.Transform.Position.Y <= builder + 0.001f));
            Host.Step();
        }
    }

    /// <summary>
    /// Counts from the letter: a gives 1 and b gives 2, so the colours of the enum must follow one
    /// another from 1.
    /// </summary>
    private static QuentaStage_Bubble Entry(char sign) => new() { Color = (MapEditor_BubbleColor)(sign - 'a' + 1) };
}
