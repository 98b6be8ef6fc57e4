/*
 * Checks what masks let through, by shape, by opacity of an image and by the area of an interface.
 * A mask works on what lies below its object in the tree, even when the drawable beside it is
 * disabled.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class MaskTests : DrawingTest
{
    [Fact]
    public void Masks_show_only_what_lies_inside_all_of_them()
    {
        var outer = Square(Blue, 60);
        outer.Object.Add<Mask>();
        var inner = Square(Red, 60, outer.Object);
        inner.Transform.LocalPosition = new Vector3(0.2f, 0, 0);
        inner.IsEnabled = false;
        inner.Object.Add<Mask>();
        var group = new SceneObject("group", inner.Object).Add<Group>();
        Square(Green, 100, group.Object);

        // The masks cover -30 to 30 and -10 to 50, so green shows only from -10 to 30.
        Assert.Equal(("blue", "green", "nothing"), (Seen(-20), Seen(20), Seen(40)));
        group.Alpha = 0.25f;
        var faded = Host.Picture()[70, 50];
        Assert.Equal(0.25f, faded.G, 0.01f);
        Assert.Equal(0.75f, faded.B, 0.01f);
    }

    [Fact]
    public void An_image_masks_by_its_opacity()
    {
        var mask = Show(Sprite("w w"));
        mask.Transform.LocalScale = new Vector3(20);
        mask.IsEnabled = false;
        mask.Object.Add<Mask>();
        Square(Green, 100, mask.Object);
        var behind = Square(Blue, 100);
        behind.DrawingLayer = "BG";
        // The blank texel leaves a hole from -10 to 10, and the mask ends at 30.
        Assert.Equal(("green", "blue", "green", "blue"), (Seen(-25), Seen(), Seen(25), Seen(40)));
    }

    [Fact]
    public void An_area_cuts_off_what_sticks_out_also_between_things_drawn_freely()
    {
        var canvas = Interface();
        var list = new SceneObject("List", canvas.Object);
        list.Add<Area>().SizeDelta = new Vector2(40);
        list.Add<Mask>();
        SquarePart(Red, 80, list).Order = 1;
        SquarePart(Blue, 80, list).Order = 3;
        SquarePart(Green, 50, canvas.Object).Order = 2;
        // Red and blue are cut off at 20, but green, outside the list, reaches 25 though its order
        // lies between theirs.
        Assert.Equal(("blue", "green", "nothing"), (Seen(), Seen(23), Seen(30)));
    }
}
