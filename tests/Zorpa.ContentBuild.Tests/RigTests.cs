/*
 * Checks that a drawing whose groups have a data-pivot becomes a template of movable parts, and
 * that the parts together look like the drawing. The same figure is built as a rig or as one flat
 * sprite, shown on a host of its own and compared by pixels. At turns points of the drawing into
 * pixels, one unit for one pixel, so tests can speak in the drawing's own numbers.
 */
using System.Numerics;

namespace Zorpa.ContentBuild.Tests;

public sealed class RigTests : TinyContent
{
    /// <summary>
    /// The figure holds the odd cases: tail draws nothing, arm_up and eyes_closed are hidden, skin
    /// is shared by two parts, and the groups within head have no pivot of their own.
    /// </summary>
    private const string Figure = """
        <defs>
          <linearGradient id='skin'><stop offset='0' stop-color='#FF0000'/><stop offset='1' stop-color='#FFFF00'/></linearGradient>
        </defs>
        <g id='tail' data-pivot='50,90'/>
        <g id='arm' data-pivot='60,50'><rect x='55' y='45' width='40' height='10' fill='#0000FF'/></g>
        <g id='arm_up' data-pivot='60,50' display='none'><rect x='55' y='5' width='10' height='50' fill='#0000FF'/></g>
        <g id='body' data-pivot='50,90'>
          <ellipse cx='50' cy='65' rx='17.5' ry='27' fill='url(#skin)' stroke='#402000' stroke-width='3'/>
        </g>
        <g id='head' data-pivot='50,40'>
          <g id='skull'><circle cx='50' cy='22' r='20.3' fill='url(#skin)'/></g>
          <g id='eyes'><circle cx='43' cy='22' r='4'/><circle cx='57' cy='22' r='4'/></g>
          <g id='eyes_closed' display='none'><rect x='39' y='21' width='22' height='2'/></g>
        </g>
        """;

    private static readonly Colour Blue = new(0, 0, 1);

    [Fact]
    public void A_rig_put_together_again_looks_like_its_drawing()
    {
        WriteSvg("people/rig", "100 100", Figure, "data-pivot='50,90'");
        // The group around the figure has no data-pivot, so the drawing stays one sprite. Both
        // drawings share a pivot and therefore stand at the same place.
        WriteSvg("people/flat", "100 100", $"<g>{Figure}</g>", "data-pivot='50,90'");
        Build();

        var flat = See(host => new SceneObject("Flat").Add<Image>().Sprite = host.Assets.Load<Sprite>("people/flat"));
        var rig = See(host => host.Assets.Load<ObjectTemplate>("people/rig").Instantiate());

        // The limit of 0.02 is about five steps of an 8-bit channel, which leaves room for
        // blending edges but not for a shifted part.
        for (var y = 0; y < flat.Height; y++)
            for (var x = 0; x < flat.Width; x++)
                Assert.True(Distance(flat[x, y], rig[x, y]) < 0.02f, $"{flat[x, y]} became {rig[x, y]} at {x},{y}.");
        // This point lies within the arm, so two empty pictures could not pass.
        Assert.Equal(Blue, At(rig, 90, 50));
    }

    [Fact]
    public void Parts_are_objects_that_turn_about_their_joints()
    {
        WriteSvg("people/rig", "100 100", Figure, "data-pivot='50,90'");
        Build();

        var picture = See(host =>
        {
            var rig = host.Assets.Load<ObjectTemplate>("people/rig").Instantiate();
            Assert.Equal(["tail", "arm", "arm_up", "body", "head"], rig.Children.Select(part => part.Name));
            // The third group is eyes_closed: display='none' makes an object that is there but
            // inactive.
            Assert.Equal([true, true, false], rig.At("head")!.Children.Select(part => part.IsActive));
            // About its joint at 60,50 the arm reached from 5 left to 35 right. Turned by 90
            // degrees it covers 55 to 65 across and 15 to 55 down, so the point 60,20 is blue.
            rig.At("arm")!.Transform.LocalAngle = 90;
            // Two units of the scene are 200 of the drawing, hence the 200 taken off below.
            rig.At("head")!.Transform.LocalPosition += new Vector3(0, 2, 0);
        });

        // The arm points up now, and the head took its eyes along.
        Assert.Equal(Blue, At(picture, 60, 20));
        Assert.Equal(Colour.Black, At(picture, 43, 22 - 200));
    }

    /// <summary>
    /// Opens a fresh host before show runs, so that the objects made there belong to it and nothing
    /// is left of an earlier picture.
    /// </summary>
    private Picture See(Action<Host> show)
    {
        var host = Open();
        show(host);
        return See(host);
    }

    /// <summary>The colour at a point of the drawing, whose pivot stands in the middle.</summary>
    private static Colour At(Picture picture, int x, int y) => picture[picture.Width / 2 + x - 50, picture.Height / 2 + y - 90];

    /// <summary>
    /// The largest difference of any channel counts, transparency included, so one wrong channel
    /// cannot be averaged away.
    /// </summary>
    private static float Distance(Colour a, Colour b) =>
        Math.Max(Math.Max(Math.Abs(a.R - b.R), Math.Abs(a.G - b.G)), Math.Max(Math.Abs(a.B - b.B), Math.Abs(a.A - b.A)));
}
