/*
 * Checks which of several overlapping things lies on top, and how layer names are ordered and
 * paired. Things are compared by drawing layer, then order in the layer, then nearness, then place
 * in the tree; sorting groups and interfaces change what takes part in that comparison. The tests
 * stack squares of different colours on the middle of the picture and read the one in front. No
 * step is taken between a change and the next look, so the order has to be up to date at once.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class DrawingOrderTests : DrawingTest
{
    [Theory]
    [InlineData("Bubble", 9, -9f, "UI", 0, 0f, "second", "a layer further in front wins over everything")]
    [InlineData("", 0, 0f, "BG", 9, -9f, "first", "without a layer it is Default")]
    [InlineData("Stage", 1, 0f, "Stage", 0, -9f, "first", "order in the layer wins over nearness")]
    [InlineData("Stage", 0, -1f, "Stage", 0, 0f, "first", "the nearer one")]
    [InlineData("Stage", 0, 0f, "Stage", 0, 0f, "second", "the later one in the tree")]
    public void One_order_decides_what_lies_on_top(
        string layer1, int order1, float z1, string layer2, int order2, float z2, string top, string why)
    {
        // The first is red and the second green. A smaller z is nearer, so -1 wins over 0, but
        // only where layer and order are equal.
        Place(Square(Red), layer1, order1, z1);
        Place(Square(Green), layer2, order2, z2);
        Assert.True(Seen() == (top == "first" ? "red" : "green"), why);
    }

    [Fact]
    public void The_order_follows_every_change()
    {
        var red = Square(Red);
        var green = Square(Green);
        Assert.Equal("green", Seen());
        red.Transform.LocalPosition = new Vector3(0, 0, -1);
        Assert.Equal("red", Seen());
        red.IsEnabled = false;
        Assert.Equal("green", Seen());
        var blue = Square(Blue, parent: green.Object);
        blue.Order = 1;
        Assert.Equal("blue", Seen());
        // Blue is a child of green and goes with it, and red is still disabled, so nothing is
        // left.
        green.Object.IsActive = false;
        Assert.Equal("nothing", Seen());
    }

    [Fact]
    public void A_sorting_group_lies_as_one_thing_between_others()
    {
        var outer = new SceneObject("outer").Add<SortingGroup>();
        var inner = new SceneObject("inner", outer.Object).Add<SortingGroup>();
        Place(Square(Red, 20, inner.Object), "Cover", 99, -9);
        Place(Square(Green, 40, outer.Object), "UI", 0, 0);
        Place(Square(Blue, 60), "Default", 1, 0);
        // Cover and UI count only inside the groups. Outside, the outer group stands as Default
        // with order 0, behind blue with order 1.
        Assert.Equal("blue", Seen());
        outer.Order = 2;
        Assert.Equal(("green", "green", "blue"), (Seen(), Seen(15), Seen(25)));
        // The inner group is now in front of green in UI; until here it stood in Default within
        // the outer group, behind green, whatever layer its red square has.
        inner.DrawingLayer = "OnUI";
        Assert.Equal(("red", "green", "blue"), (Seen(), Seen(15), Seen(25)));

        outer.Order = 0;
        Assert.Equal("blue", Seen());
        // Standing alone, the inner group is compared with blue directly and wins by OnUI, while
        // green stays behind with the outer group.
        inner.StandsAlone = true;
        Assert.Equal(("red", "blue", "blue"), (Seen(), Seen(15), Seen(25)));
    }

    [Fact]
    public void A_finger_finds_a_sorting_group_where_it_lies_now_though_nothing_of_it_is_seen()
    {
        var (first, second) = (new SceneObject("first").Add<SortingGroup>(), new SceneObject("second").Add<SortingGroup>());
        first.Object.Add<TouchCircle>();
        second.Object.Add<TouchCircle>();
        foreach (var group in (SortingGroup[])[first, second, first])
        {
            // The sum puts the group above the other: the orders become 1, 2 and 4. No picture is
            // drawn in between that could refresh the order.
            group.Order = first.Order + second.Order + 1;
            Assert.Equal(group.Object, Host.Tap(new Vector2(50)));
        }
    }

    [Fact]
    public void Parts_of_an_interface_lie_in_its_layer_in_tree_order()
    {
        var canvas = Interface();
        // The z of -5 would bring red to the front in the world, but in an interface the later
        // part wins.
        Place(SquarePart(Red, 40, canvas.Object), "", 0, -5);
        SquarePart(Green, 40, canvas.Object);
        Place(Square(Blue), "InGameUI", 9, -9);
        Assert.Equal("green", Seen());
        canvas.DrawingLayer = "Bubble";
        Assert.Equal("blue", Seen());
    }

    [Theory]
    [InlineData("Bubble", "HighBubble")]
    [InlineData("HighBubble", "HighBubble")]
    [InlineData("Touch", "Touch")]
    [InlineData("", "")]
    public void Things_are_raised_to_the_twin_of_their_layer(string layer, string raised)
    {
        Assert.Equal(raised, DrawingLayers.Raise(layer, "High"));
        // Lowering undoes raising where that changed the name: HighBubble gives Bubble again.
        // Touch and the empty name have no twin and stay as they are.
        Assert.Equal(layer == raised ? DrawingLayers.Lower(layer, "High") : layer, DrawingLayers.Lower(raised, "High"));
    }

    [Theory]
    [InlineData("High")]
    [InlineData("Tutorial")]
    public void Twins_stand_in_front_in_the_order_of_their_originals(string prefix)
    {
        // The originals are the names before the first one that begins with High. Each prefix
        // needs a block of twins in the same order, so a new original layer needs its twin at the
        // same place in both blocks.
        var originals = DrawingLayers.Names.TakeWhile(name => !name.StartsWith("High", StringComparison.Ordinal)).ToArray();
        var twins = DrawingLayers.Names.Skip(DrawingLayers.IndexOf(prefix + originals[0])).Take(originals.Length);
        Assert.Equal(originals.Select(name => prefix + name), twins);
        Assert.Equal(["Touch", "Cover", "TutorialCover"], DrawingLayers.Names.TakeLast(3));
    }

    [Fact]
    public void A_layer_that_does_not_exist_is_refused() =>
        Assert.Throws<ArgumentException>(() => Square(Red).DrawingLayer = "Bubbel");

    /// <summary>
    /// Sets the whole position, so x and y go back to 0 and the shapes stay stacked in the middle.
    /// </summary>
    private static void Place(Shape shape, string layer, int order, float z)
    {
        shape.DrawingLayer = layer;
        shape.Order = order;
        shape.Transform.LocalPosition = new Vector3(0, 0, z);
    }
}
