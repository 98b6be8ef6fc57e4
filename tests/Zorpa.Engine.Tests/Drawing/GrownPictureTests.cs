/*
 * Checks that a picture which is only partly redrawn equals one drawn from nothing. GrownPicture
 * keeps one target and its pixels from drawing to drawing; FindFault draws the same moment afresh
 * and compares the two. One test makes random changes to a dozen things, others set up single hard
 * cases, and the last measures how much is redrawn. Draw has to come after the change and before
 * FindFault, or the kept pixels are rightly out of date.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Zorpa.Engine.Tests;

/// <summary>A window draws only what has changed; nobody may ever see what was there before.</summary>
public sealed class GrownPictureTests : DrawingTest
{
    /// <summary>
    /// The order counts: a thing gets its parent only from those before it, so no circle can arise.
    /// </summary>
    private readonly List<SceneObject> _things = [];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whatever_happens_to_things_the_picture_is_up_to_date(int seed)
    {
        // The seed makes a failure repeatable. Another call to chance anywhere in Change alters
        // the steps that follow.
        var chance = new Random(seed);
        for (var i = 0; i < 12; i++) _things.Add(Make(i));
        using var window = new GrownPicture(Host);
        for (var step = 0; step < 400; step++)
        {
            var thing = _things[chance.Next(_things.Count)];
            var what = Change(thing, chance);
            Host.Step();
            window.Draw();
            var fault = window.FindFault();
            Assert.True(fault is null, $"After another {what} of {thing}: {fault}");
        }
        Assert.Empty(Logged);
    }

    [Fact]
    public void More_is_seen_when_one_of_two_masks_goes()
    {
        var outer = Square(Blue, 20).Object.Add<Mask>();
        var inner = Square(Red, 60, outer.Object);
        inner.IsEnabled = false;
        inner.Object.Add<Mask>();
        Square(Green, 100, inner.Object);
        // With both masks green shows only in the inner 20 × 20; without the outer one it fills 60
        // × 60. Redrawing just the place where it was seen before would not be enough.
        AssertUpToDateAfter(() => outer.IsEnabled = false);
    }

    [Fact]
    public void A_sharp_corner_of_a_stroke_goes_with_its_shape()
    {
        // The edges meet at about 39 degrees, so a pointed stroke of width 8 reaches about 12
        // beyond the corner, not 4. Bounds widened by half the stroke would leave the tip in its
        // old colour.
        var shape = Square(Red);
        (shape.Form, shape.Outline) = (ShapeForm.Polygon, Outline.Parse("0,-22 -12,-56 12,-56"));
        (shape.Stroke, shape.StrokeWidth) = (Blue, 8);
        AssertUpToDateAfter(() => shape.Tint = Green);
    }

    [Fact]
    public void Only_what_changed_is_drawn()
    {
        const int Side = 400;
        var (still, moving) = (Square(Red), Square(Blue, 5));
        // The target gets the bare address, so the array must be pinned to stay where it is.
        var pixels = GC.AllocateArray<uint>(Side * Side, pinned: true);
        using var target = new PixelTarget();
        Assert.Equal((1, 0), (Draw(), Draw()));
        moving.Transform.LocalPosition = new Vector3(0.45f, 0.45f, 0);
        // The square covers 0.0025 of the picture at its old place and as much at the new one. The
        // lower bound is above their sum, so the redrawn parts are expected to be coarser than the
        // square.
        Assert.InRange(Draw(), 0.01f, 0.2f);
        (still.Order, moving.Order) = (3, 4);
        // Both orders change but blue still lies above red, so there is nothing to redraw.
        Assert.Equal(0, Draw());
        target.Forget();
        Assert.Equal(1, Draw());

        // Gives the redrawn share of the picture, from 0 for nothing to 1 for the whole.
        float Draw()
        {
            var share = 0f;
            foreach (var part in target.Draw(Host, Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), Side, Side, Side * sizeof(uint)))
                share += part.Width * part.Height / (Side * Side);
            return share;
        }
    }

    private void AssertUpToDateAfter(Action change)
    {
        using var window = new GrownPicture(Host);
        // Without this first picture the next one would be drawn whole and prove nothing about
        // growing.
        window.Draw();
        change();
        window.Draw();
        Assert.Null(window.FindFault());
    }

    /// <summary>Shapes, pictures and masks by turns.</summary>
    private static SceneObject Make(int index)
    {
        if (index % 3 == 0)
        {
            var image = Show(Sprite("rgb", "bwr", "g r"));
            image.Transform.LocalScale = new Vector3(12);
            return image.Object;
        }
        var shape = Square(index % 2 == 0 ? Red : Green, 30);
        (shape.Form, shape.Stroke, shape.StrokeWidth) = ((ShapeForm)(index % 2), Blue, index % 4);
        if (index % 3 == 1) shape.Fill = new Gradient(Red, Green, Blue);
        // Thing 9 is a picture and never gets here, so 1 and 5 are masks; in the same way 2 and 10
        // are groups, but not 6.
        if (index % 4 == 1) shape.Object.Add<Mask>();
        if (index % 4 == 2) shape.Object.Add<Group>();
        return shape.Object;
    }

    private string Change(SceneObject thing, Random chance)
    {
        var look = thing.Need<Drawable>();
        // Where a thing has no mask or group or is no shape, its case falls through to "nothing",
        // and the picture has to stay right then too.
        switch (chance.Next(12))
        {
            case 0 or 1:
                thing.Transform.LocalPosition = new Vector3(chance.NextSingle() - 0.5f, chance.NextSingle() - 0.5f, 0);
                return "place";
            case 2:
                thing.Transform.LocalAngle = chance.Next(4) * 30;
                return "angle";
            case 3:
                // Pictures start at scale 12 and shapes at 1; both vary from half to one and a
                // half times that.
                thing.Transform.LocalScale = new Vector3((look is Image ? 12 : 1) * (0.5f + chance.NextSingle()));
                return "size";
            case 4:
                look.Tint = new Colour(1, chance.NextSingle(), 1, chance.Next(3) / 2f);
                return "tint";
            case 5:
                (look.IsGrey, look.Light, look.IsAdditive) = (chance.Next(2) == 0, chance.Next(2) / 2f, chance.Next(4) == 0);
                return "look";
            case 6:
                look.Order = chance.Next(5);
                return "order";
            case 7:
                thing.IsActive = !thing.IsActive;
                return "activity";
            case 8 when thing.Get<Mask>() is { } mask:
                mask.IsEnabled = !mask.IsEnabled;
                return "mask";
            case 9 when thing.Get<Group>() is { } group:
                group.Alpha = chance.NextSingle();
                return "group";
            case 10:
                // An index past the earlier things gives null and so no parent. Thing 3 gets one
                // for 0, 1 or 2 out of twelve, thing 0 never.
                thing.SetParent(_things.Take(_things.IndexOf(thing)).ElementAtOrDefault(chance.Next(_things.Count)));
                return "parent";
            case 11 when look is Shape shape:
                (shape.Size, shape.Roundness) = (new Vector2(10 + chance.Next(40)), chance.Next(5));
                return "form";
            default:
                return "nothing";
        }
    }
}
