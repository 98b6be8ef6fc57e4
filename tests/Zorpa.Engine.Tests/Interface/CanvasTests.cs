/*
 * Checks that a canvas fills the view of the main camera at a size the layout can count on, at
 * least 640 by 1136 units. The tests change the display, the camera or the scene and compare the
 * size of the canvas, or the pixel at which an element is seen. Some look without a step in
 * between, which shows that the canvas follows at once.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class CanvasTests : InterfaceTestHost
{
    /// <summary>
    /// The narrower the display is than 640 by 1136, the more height is added, and the wider, the
    /// more width. 750 by 1334 is slightly narrower: 1334 * 640 / 750 = 1138.35 high. 1080 by 1917
    /// has just the same shape, and one pixel less in height already tips it over: 1080 * 1136 /
    /// 1916 = 640.33 wide.
    /// </summary>
    [Theory]
    [InlineData(640, 1136, 640, 1136)]
    [InlineData(320, 568, 640, 1136)]
    [InlineData(750, 1334, 640, 1138.35f)]
    [InlineData(1080, 2400, 640, 1422.22f)]
    [InlineData(1080, 1917, 640, 1136)]
    [InlineData(1080, 1916, 640.33f, 1136)]
    [InlineData(1536, 2048, 852, 1136)]
    [InlineData(1920, 1080, 2019.56f, 1136)]
    public void Slender_screens_show_the_whole_width_and_others_the_whole_height(int width, int height, float seenWidth, float seenHeight)
    {
        Host.Display.Resize(new Vector2(width, height));
        Assert.Equal(seenWidth, Canvas.Object.Area!.Size.X, 0.01f);
        Assert.Equal(seenHeight, Canvas.Object.Area!.Size.Y, 0.01f);

        var corner = Canvas.Transform.ToWorld(new Vector3(Canvas.Object.Area!.Rect.Max, 0));
        Assert.Equal(new Vector2(width, height), Camera.WorldToScreen(corner), Near);
    }

    [Fact]
    public void It_follows_the_main_camera_and_finds_the_next_one()
    {
        var counter = NewArea("counter", new Vector2(50));
        counter.AnchoredPosition = new Vector2(100, 200);
        // The middle of a display of 640 by 1136 is at 320, 568, and the element lies 100 and 200
        // from there. Wherever the camera goes and however much it sees, this pixel stays the
        // same.
        AssertSeenAt(new Vector2(420, 768), counter);

        Camera.Transform.Position = new Vector3(3, 40, -10);
        Camera.Size = 8;
        Host.Step();
        AssertSeenAt(new Vector2(420, 768), counter);

        var second = NewCamera("second", new Vector3(-20, 0, -10));
        Host.Step();
        Assert.Equal(-20, Canvas.Transform.Position.X);
        // Without the second camera the first is the main one again, and the canvas is back at its
        // place before the next step.
        second.Object.IsActive = false;
        Assert.Equal(3, Canvas.Transform.Position.X);

        // The canvas is kept, as it would go with the old scene and its cameras.
        Host.Scenes.Keep(Canvas.Object);
        var next = SceneObject.Detached("next camera");
        next.Transform.Position = new Vector3(7, 7, -10);
        next.Add<Camera>();
        Host.Scenes.Enter("next", [next]);
        AssertSeenAt(new Vector2(420, 768), counter);
        Assert.Equal(7, Canvas.Transform.Position.X);
    }

    [Fact]
    public void A_fixed_one_stays_in_the_world_until_it_is_let_go()
    {
        Canvas.IsFixed = true;
        Camera.Transform.Position = new Vector3(3, 0, -10);
        Camera.Size = 2;
        Host.Display.Resize(new Vector2(1536, 2048));
        Host.Step();
        // Place, scale and size are still those from before the camera and the display changed.
        // Let go, the canvas catches up without a step: 1136 * 1536 / 2048 = 852 wide.
        Assert.Equal(Vector3.Zero, Canvas.Transform.Position);
        Assert.Equal(0.009981256f, Canvas.Transform.WorldScale.X);
        Assert.Equal(new Vector2(640, 1136), Canvas.Object.Area!.Size);

        Canvas.IsFixed = false;
        Assert.Equal(3, Canvas.Transform.Position.X);
        Assert.Equal(new Vector2(852, 1136), Canvas.Object.Area!.Size);
    }

    [Fact]
    public void The_safe_area_keeps_clear_of_the_notch_on_every_display()
    {
        var safe = new SceneObject("safe", Canvas.Object).Add<SafeArea>().Object.Area!;
        var close = NewArea("close", new Vector2(80), safe.Object);
        close.AnchorMin = close.AnchorMax = close.Pivot = Vector2.One;

        Host.Display.Resize(new Vector2(1080, 2400));
        // The display is resized first, because a resize makes the whole of it safe again, as the
        // end of this test shows. One pixel is 640 / 1080 units here, so the 120 pixels above 2280
        // become 71.1 and the 2220 between 60 and 2280 become 1315.6.
        Host.Display.SafeArea = new Bounds(new Vector2(0, 60), new Vector2(1080, 2280));
        Assert.Equal("0,71.1 640x1315.6", PlaceOf(safe));
        Assert.Equal("560,0 80x80", PlaceOf(close));

        Host.Display.Resize(new Vector2(640, 1136));
        Assert.Equal("0,0 640x1136", PlaceOf(safe));
    }

    private static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.05f;

    private void AssertSeenAt(Vector2 screen, Area area) =>
        Assert.Equal(screen, Host.Cameras[^1].WorldToScreen(area.Transform.Position), Near);
}
