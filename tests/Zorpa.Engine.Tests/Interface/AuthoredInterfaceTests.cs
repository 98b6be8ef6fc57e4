/*
 * Plays an interface written as templates, from the text to the tap. Row goes into one bundle and
 * Screen, which uses it three times, into another; the test writes both, instantiates the screen
 * by its bundle and lower-case name, and checks sizes, scrolling and sound after one step.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class AuthoredInterfaceTests : ContentTests
{
    private const string Row = """
        <template name="Row" bundle="kit" rect="center 0,0 300,100">
          <HorizontalLayout padding="10" spacing="20" alignment="0,0.5" controlsWidth="true"/>
          <Button label="Icon" sound="tick"/>
          <object name="Icon" rect="center 0,0 60,60"/>
          <object name="Gauge" rect="center 0,0 60,40">
            <LayoutItem flexible="1,0"/>
            <Slider fill="Gauge/Fill" maximum="10" value="5"/>
            <object name="Fill" rect="stretch"/>
          </object>
        </template>
        """;

    private const string Screen = """
        <template name="Screen" bundle="ui">
          <Canvas/>
          <object name="List" rect="center 0,0 300,250">
            <ScrollView content="List/Content" isElastic="false"/>
            <Mask/>
            <object name="Content" rect="top 0,0 300,0">
              <VerticalLayout/>
              <FitContent height="true"/>
              <use template="Row" name="First"/>
              <use template="Row" name="Second"/>
              <use template="Row" name="Third"/>
            </object>
          </object>
        </template>
        """;

    [Fact]
    public void A_written_screen_plays()
    {
        Write(Row, Screen);
        new SceneObject("camera").Add<Camera>();
        var screen = Template("ui/screen").Instantiate();
        var sounds = new List<string?>();
        Host.Buttons.Clicked += button => sounds.Add(button.Sound);
        Host.Step();

        var third = screen.At("List/Content/Third")!;
        // Of the 300 of a row, 20 go to the padding, 60 to the icon and 20 to the spacing, which
        // leaves 200 for the flexible gauge. Its value of 5 out of 10 fills half of that.
        Assert.Equal(200, third.At("Gauge")!.Area!.Size.X);
        Assert.Equal(100, third.At("Gauge/Fill")!.Area!.Size.X);

        // Three rows of 100 are 50 more than the list shows, so it is scrolled before the third
        // row is tapped.
        screen.Find<ScrollView>()!.Position = Vector2.Zero;
        Assert.Same(third, Host.Tap(third));
        Assert.Equal(["tick"], sounds);
    }
}
