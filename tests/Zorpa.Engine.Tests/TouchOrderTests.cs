/*
 * Checks which object a finger reaches when several lie under the same point of the screen. The
 * tests build their scenes from touch circles in the world and images on a canvas, then read
 * Tapped, which sends a tap through the host and gives the name of what it met. The camera and the
 * main canvas come from the constructor, which xUnit runs anew for each test case.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

/// <summary>Everything lies in the middle of the screen, and the finger goes there too.</summary>
public sealed class TouchOrderTests : TestHost
{
    private readonly SceneObject _canvas;

    public TouchOrderTests()
    {
        new SceneObject("camera").Add<Camera>();
        _canvas = NewCanvas("canvas", "UI");
    }

    /// <summary>
    /// Reading this is an action: each read taps once. It is null when the tap meets nothing.
    /// </summary>
    private string? Tapped => Host.Tap(Host.Display.Size / 2)?.Name;

    [Fact]
    public void A_finger_meets_the_interface_first_and_then_the_world_as_it_is_drawn()
    {
        NewBall("layered", z: 9, "Bubble");
        NewBall("far", z: 3);
        NewBall("near", z: 1);
        NewBall("ordered", z: 9, order: 1);
        NewElement("background", NewCanvas("canvas behind all", "BG"));
        var panel = NewElement("panel", _canvas);
        NewElement("raised", panel).Get<Image>()!.DrawingLayer = "OnUI";
        NewElement("button", panel);
        // It has an area for touches but no image, and must still take its turn among its
        // siblings.
        var invisible = new SceneObject("invisible", panel);
        invisible.Add<Area>();
        invisible.Add<TouchArea>();
        NewElement("label", panel);
        NewElement("popup", _canvas);

        var met = new List<string>();
        // Peels the scene from the top: one tap a round, until a tap meets nothing.
        while (Tapped is { } name)
        {
            met.Add(name);
            // Sooner, it would be the second half of a double tap.
            Host.Step(Clock.StepsPerSecond / 2);
            // What was met is switched off, so the next tap reaches what lies below. The panel
            // stays active and loses only its image, which alone must let the finger through.
            Host.Scenes.FindNamed(name)!.IsActive = name == "panel";
            if (name == "panel") panel.Get<Image>()!.IsEnabled = false;
        }
        Assert.Equal(
            ["raised", "popup", "label", "invisible", "button", "panel", "background", "layered", "ordered", "near", "far"], met);
    }

    [Fact]
    public void A_popup_that_was_just_destroyed_is_not_in_the_way()
    {
        NewElement("button", _canvas);
        // The popup is the later sibling and would be met first; the test runs no step between its
        // end and the tap.
        NewElement("popup", _canvas).Destroy();
        Assert.Equal("button", Tapped);
    }

    [Theory]
    [InlineData("nothing", "button")]
    [InlineData("group passes", "house")]
    [InlineData("group is locked", "canvas")]
    [InlineData("image passes", "panel")]
    [InlineData("mask elsewhere", "house")]
    [InlineData("mask around", "button")]
    [InlineData("round mask beside", "panel")]
    public void Groups_and_masks_decide_what_a_finger_can_reach(string change, string expected)
    {
        NewBall("house", z: 0);
        var screen = NewElement("screen", _canvas);
        screen.Get<Image>()!.IsTouchable = false;
        var panel = NewElement("panel", screen);
        var button = NewElement("button", panel);
        switch (change)
        {
            case "group passes":
                screen.Add<Group>().CatchesTouches = false;
                break;
            case "group is locked":
                // The button's own group does not lift the lock above it. The tap ends at the
                // canvas and not at the house, so locked elements still shield the world.
                screen.Add<Group>().IsInteractive = false;
                button.Add<Group>();
                break;
            case "image passes":
                button.Get<Image>()!.IsTouchable = false;
                break;
            case "mask elsewhere":
                // The screen covers 10 to 110 above the middle, while the panel is moved back to
                // the middle. The finger is on the button but outside the mask, so it falls
                // through to the house.
                screen.Add<Mask>();
                screen.Area!.AnchoredPosition = new Vector2(0, 60);
                panel.Area!.AnchoredPosition = new Vector2(0, -60);
                break;
            case "mask around":
                // Now the masked square reaches from -10 to 90 and includes the middle.
                screen.Add<Mask>();
                screen.Area!.AnchoredPosition = new Vector2(0, 40);
                break;
            case "round mask beside":
                // The finger touches a corner of the panel's square, about 64 from its centre,
                // where the ellipse ends at 50. The mask cuts off the button but not the panel
                // that carries it.
                panel.Add<Mask>();
                panel.Add<Shape>().Form = ShapeForm.Ellipse;
                panel.Area!.AnchoredPosition = new Vector2(45, 45);
                break;
        }
        Assert.Equal(expected, Tapped);
    }

    /// <summary>Its shape has no picture of its own, but a part that is drawn.</summary>
    private static void NewBall(string name, float z, string layer = "", int order = 0)
    {
        var ball = new SceneObject(name);
        ball.Transform.LocalPosition = new Vector3(0, 0, z);
        ball.Add<TouchCircle>();
        var part = new SceneObject("part", ball).Add<Image>();
        (part.DrawingLayer, part.Order) = (layer, order);
    }

    private static SceneObject NewElement(string name, SceneObject parent)
    {
        var element = new SceneObject(name, parent);
        element.Add<Area>().SizeDelta = new Vector2(100);
        element.Add<Image>();
        return element;
    }

    private static SceneObject NewCanvas(string name, string layer)
    {
        var canvas = new SceneObject(name);
        canvas.Transform.LocalScale = new Vector3(0.01f);
        canvas.Add<Area>().SizeDelta = new Vector2(640, 1136);
        canvas.Add<Canvas>().DrawingLayer = layer;
        return canvas;
    }
}
