/*
 * Checks the picture that Afterimage.Leave keeps on the screen once an object is switched off. The
 * tests call Leave while the object is still active, then switch it off and read pixels. The clip
 * Go holds alpha 1 until 0.09 s and drops to 0 at 0.1 s, so an image is either fully there or
 * gone.
 */
using System.Text;

namespace Zorpa.Engine.Tests;

public sealed class AfterimageTests : DrawingTest
{
    private static readonly ClipSet Clips = ClipSet.Read(new AssetFile("clips", "clips.xml", () => new MemoryStream(Encoding.UTF8.GetBytes("""
        <clips name="way">
          <clip name="Come" length="0.5"><alpha of="." keys="0:0 0.1:1"/></clip>
          <clip name="Go" length="0.1" time="real"><alpha of="." keys="0:1 0.09:1 0.1:0"/></clip>
        </clips>
        """))));

    [Fact]
    public void What_is_switched_off_is_only_seen_and_stays_in_its_place_until_it_is_gone()
    {
        var behind = Square(Blue, 80);
        var thing = new SceneObject("Thing");
        var part = Square(Red, 40, thing);
        var front = Square(Green, 10);
        Host.Step();
        Afterimage.Leave(thing, Clips, "Go");
        thing.IsActive = false;
        // Who gave it a part may take it back at once.
        part.Object.DestroyNow();

        // Go runs in real time, so it has to end even though the clock stands still: five steps
        // must fall short of its end, seven must pass it.
        Host.Clock.Scale = 0;
        Host.Step(5);
        Assert.Equal(("green", "red", "blue"), (Seen(), Seen(15), Seen(30)));
        // The image left behind must not turn up as a shape of the scene.
        Assert.Equal([behind, front], Host.Scenes.FindAll<Shape>(withInactive: true));
        Host.Step(2);
        Assert.Equal("blue", Seen(15));
    }

    [Fact]
    public void What_lay_in_a_higher_layer_goes_there()
    {
        var canvas = Interface();
        canvas.DrawingLayer = "OnUI";
        var thing = canvas.Object;
        SquarePart(Red, 80, thing);
        Square(Green, 40);
        Host.Step();
        Assert.Equal("red", Seen());
        Afterimage.Leave(thing, Clips, "Go");
        thing.IsActive = false;
        Assert.Equal("red", Seen());
    }

    [Fact]
    public void What_comes_back_meanwhile_goes_on_from_there()
    {
        var thing = Square(Red).Object;
        var animator = thing.Add<Animator>();
        (animator.Clips, animator.FirstState) = (Clips, "Come");
        Host.Step(30);
        for (var i = 0; i < 2; i++)
        {
            Afterimage.Leave(thing, Clips, "Go");
            thing.IsActive = false;
            thing.IsActive = true;
        }
        // Come begins at alpha 0, so a fade that started anew would show nothing here.
        Assert.Equal("red", Seen());
        Host.Step();
        // Switched off without Leave, so an image still left from the loop would be seen.
        thing.IsActive = false;
        Assert.Equal("nothing", Seen());
    }
}
