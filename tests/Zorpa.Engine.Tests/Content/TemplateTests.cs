/*
 * Checks how templates become objects: nesting, offers, building on another template, references
 * between parts and the layout of rects. The tests write Button, Panel and Screen or variants of
 * them with ContentTests, make a copy with Instantiate and read the values off its components. The
 * components at the end are the ones the XML names, and ScreenPart records whether its values were
 * there when it was created.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class TemplateTests : ContentTests
{
    /// <summary>
    /// An offer passes a value from the one who uses the template to a place inside it: text goes
    /// to the Label's Text, isNew switches the Badge, which is off by default.
    /// </summary>
    private const string Button = """
        <template name="Button" bundle="kit" rect="center 0,0 200,80">
          <offer name="text" sets="Label/Text.text"/>
          <offer name="isNew" sets="Badge.active"/>
          <Press/>
          <object name="Label" rect="stretch 10"><Text size="30"/></object>
          <object name="Badge" active="false"/>
        </template>
        """;

    /// <summary>
    /// Body is marked content, so whatever stands inside a use of Panel ends up there. The offer
    /// title leads to Close.text, which is itself an offer of Button.
    /// </summary>
    private const string Panel = """
        <template name="Panel" bundle="kit" rect="stretch">
          <offer name="title" sets="Close.text"/>
          <object name="Body" rect="stretch 20,100,20,20" content="true"/>
          <use template="Button" name="Close"/>
        </template>
        """;

    /// <summary>
    /// The paths leave Body out: Panel/Resume is written as the screen sees it, though the object
    /// ends up at Panel/Body/Resume.
    /// </summary>
    private const string Screen = """
        <template name="Screen" bundle="ui">
          <ScreenPart resume="Panel/Resume" rows="Panel/Row1 Panel/Row2" looks="Fancy" speed="1.5" jump="0:0 1:2"
                      tint="#FF0000" from="1,2" slots="3 1 2"/>
          <use template="Panel" title="#close">
            <use template="Button" name="Resume" rect="bottom 0,48" text="#ui_resume" isNew="true"/>
            <object name="Row1"/>
            <object name="Row2" position="1,2,3" rotation="90" scale="2" tag="row" layer="Rows"/>
          </use>
        </template>
        """;

    /// <summary>
    /// References, lists and numbers must be there when OnCreated runs, not only afterwards.
    /// </summary>
    [Fact]
    public void A_copy_has_everything_filled_before_its_life_begins()
    {
        Write(Button, Panel, Screen);
        var parent = new SceneObject("parent");
        parent.Transform.LocalPosition = new Vector3(7, 0, 0);

        var screen = Template("ui/screen").Instantiate(parent);
        Assert.Equal("Screen(Clone)", screen.Name);
        var part = screen.Need<ScreenPart>();
        Assert.True(part.WasFilledWhenCreated);

        Assert.Equal("Panel/Body/Resume", part.Resume.Object.Path["parent/Screen(Clone)/".Length..]);
        Assert.Equal(["Row1", "Row2"], part.Rows.Select(row => row.Name));
        Assert.Equal((Looks.Fancy, 1.5f, new Vector2(1, 2)), (part.Looks, part.Speed, part.From));
        Assert.Equal([3, 1, 2], part.Slots);
        // The curve goes from 0 at 0 to 2 at 1, so it is 1 in the middle.
        Assert.Equal(1, part.Jump!.At(0.5f));

        var row = part.Rows[1];
        Assert.Equal((new Vector3(1, 2, 3), 90, new Vector3(2), "row", "Rows"),
            (row.Transform.LocalPosition, MathF.Round(row.Transform.LocalAngle), row.Transform.LocalScale, row.Tag, row.Layer));
        Assert.Equal("#ui_resume", screen.At("Panel/Body/Resume/Label")!.Need<Text>().Value);
        // The title has gone through two offers, Panel's and then Button's, to reach this Text.
        Assert.Equal("#close", screen.At("Panel/Close/Label")!.Need<Text>().Value);
        Assert.True(screen.At("Panel/Body/Resume/Badge")!.IsActive);
        Assert.False(screen.At("Panel/Close/Badge")!.IsActive);
    }

    /// <summary>
    /// References lead into the copy's own objects, and lists are made anew for each copy. The
    /// three parents passed on the way up from Resume are Body, Panel and the screen itself.
    /// </summary>
    [Fact]
    public void Copies_share_nothing_that_can_change()
    {
        Write(Button, Panel, Screen);
        var first = Template("ui/screen").Instantiate(name: "first").Need<ScreenPart>();
        var second = Template("ui/screen").Instantiate().Need<ScreenPart>();
        Assert.Equal("first", first.Object.Name);
        Assert.Same(second.Object, second.Resume.Object.Parent!.Parent!.Parent);
        first.Slots.Clear();
        Assert.Equal(3, second.Slots.Count);
    }

    /// <summary>
    /// The Prototype has its values filled in, but OnCreated doesn't run, not even after a step,
    /// and searches through the scenes don't find it.
    /// </summary>
    [Fact]
    public void A_template_can_be_read_without_coming_to_life()
    {
        Write(Button, Panel, Screen);
        var part = Template("ui/screen").Prototype.Need<ScreenPart>();
        Host.Step();
        Assert.Equal(1.5f, part.Speed);
        Assert.False(part.WasFilledWhenCreated);
        Assert.Empty(Host.Scenes.FindAll<ScreenPart>(withInactive: true));
    }

    /// <summary>
    /// Danger takes over Button's rect, parts and offers and adds its own. A path with a dot names
    /// an offer: Leave.text and Leave.count lead to the objects whose Text they set, Label and
    /// Badge. The shows of count switches the Badge on when a count is given, so it is on in Leave
    /// and off in Other.
    /// </summary>
    [Fact]
    public void A_template_can_be_like_another_and_hand_out_what_is_inside()
    {
        Write(
            Button.Replace("<Press/>", """<Press/><offer name="count" sets="Badge/Text.text" shows="Badge"/>""")
                .Replace("""active="false"/>""", """active="false"><Text/></object>"""),
            """
            <template name="Danger" bundle="kit" like="Button" text="Leave">
              <LongPress seconds="3"/>
              <offer name="depth" sets="LongPress.depth"/>
            </template>
            """,
            """
            <template name="Screen" bundle="ui">
              <ScreenPart resume="Leave" rows="Leave.text Leave.count"/>
              <use template="Danger" name="Leave" count="3" depth="2"/>
              <use template="Danger" name="Other"/>
            </template>
            """);
        var part = Template("ui/screen").Instantiate().Need<ScreenPart>();
        var (leave, other) = (part.Resume.Object, part.Object.At("Other")!);
        // Depth is declared in Press but set through an offer on LongPress, so inherited
        // properties can be offered too.
        Assert.Equal((2, 200), (part.Resume.Depth, leave.Area!.Size.X));
        // It has taken the place of the one that the first template has.
        Assert.Equal(3, Assert.IsType<LongPress>(Assert.Single(leave.FindAll<Press>())).Seconds);
        Assert.Equal([leave.At("Label")!, leave.At("Badge")!], part.Rows);
        Assert.Equal(("Leave", "3"), (part.Rows[0].Need<Text>().Value, part.Rows[1].Need<Text>().Value));
        Assert.Equal((true, false), (part.Rows[1].IsActive, other.At("Badge")!.IsActive));
    }

    /// <summary>
    /// The frame is 400 by 200 and y points up. For topleft 10,-20 100,50 the rect's own top left
    /// corner lies at 0,200 plus 10,-20, so it spans 10 to 110 and 130 to 180. The margins of
    /// stretch go left, top, right, bottom: 10,20,30,40 leaves 10 to 370 and 40 to 180. A pivot
    /// given at the end doesn't move the rect.
    /// </summary>
    [Theory]
    [InlineData("center 10,20 100,50", 160, 95, 260, 145)]
    [InlineData("topleft 10,-20 100,50", 10, 130, 110, 180)]
    [InlineData("bottom 0,10 100,50 pivot topleft", 150, 10, 250, 60)]
    [InlineData("stretch", 0, 0, 400, 200)]
    [InlineData("stretch 10,20,30,40", 10, 40, 370, 180)]
    [InlineData("stretchx/top 10 -20 50", 10, 130, 390, 180)]
    [InlineData("stretchy/right 10,20 -30 50 pivot left", 320, 20, 370, 190)]
    public void A_rect_lies_where_it_says(string rect, float left, float bottom, float right, float top)
    {
        Write($"""<template name="Frame" rect="center 0,0 400,200"><object name="Part" rect="{rect}"/></template>""");
        var frame = Template("ui/frame").Instantiate();
        var area = frame.At("Part")!.Area!;
        // LocalPosition is that of the pivot, and Rect is measured from the pivot. Taking off the
        // frame's Min counts from its lower left corner, and adding the part's Min and Max makes
        // the result independent of where either pivot lies.
        var corner = new Vector2(area.Transform.LocalPosition.X, area.Transform.LocalPosition.Y) - frame.Area!.Rect.Min;
        Assert.Equal((new Vector2(left, bottom), new Vector2(right, top)), (corner + area.Rect.Min, corner + area.Rect.Max));
    }
}

public enum Looks { Plain, Fancy }

public class Press : Component
{
    [Authored]
    public int Depth
    {
        get;
        // Refuses before anything is stored. The message is meant for whoever writes the content,
        // and a test compares it.
        set => field = value >= 0 ? value : throw new ArgumentException("Nothing can be pressed less than not at all.");
    }
}

public sealed class LongPress : Press
{
    [Authored] public int Seconds { get; private set; }
}

public sealed class ScreenPart : Component
{
    /// <summary>
    /// Written as resume in the XML, without the underscore. It has no default, so leaving it out
    /// is an error.
    /// </summary>
    [Authored] private Press _resume = null!;

    public Press Resume => _resume;
    [Authored] public SceneObject[] Rows { get; private set; } = [];
    [Authored] public List<int> Slots { get; private set; } = [];
    [Authored] public Looks Looks { get; private set; }
    /// <summary>
    /// Given as the name of a component, such as Shape, and may be left out.
    /// </summary>
    [Authored] public Type? Above { get; private set; }
    [Authored] public float Speed { get; private set; } = 1;
    [Authored] public Curve? Jump { get; private set; }
    [Authored] public Colour Tint { get; private set; }
    [Authored] public Vector2 From { get; private set; }

    public bool WasFilledWhenCreated { get; private set; }

    /// <summary>
    /// Compares with what the Screen template writes, two rows and a speed of 1.5, since the
    /// default of 1 would show that values came too late. With other templates it may well be
    /// false.
    /// </summary>
    protected override void OnCreated() => WasFilledWhenCreated = _resume.Exists() && Rows.Length == 2 && Speed == 1.5f;
}
