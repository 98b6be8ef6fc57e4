/*
 * Moves the camera of a test scene with simulated fingers and checks where it comes to rest: one
 * test drags the view over the ground, the other pinches it against its size limits.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class HomeDeviceTestTests : GameTest
{
    [Fact]
    public void A_finger_drags_the_view_as_far_as_there_is_ground_and_it_stays_there()
    {
        Showcase.Open(Host, "scenes/HomeDeviceTest");
        Host.Step();
        var (view, middle) = (Camera.Main!, Host.Display.Size / 2);
        Host.Drag(middle, middle - new Vector2(200, 0), seconds: 0.2f);
        var dragged = view.Transform.Position.X;
        // The finger goes 200 pixels to the left and the view the same share of its visible width
        // to the right.
        Assert.Equal(200 / Host.Display.Size.X * view.VisibleSize.X, dragged, 0.01f);
        Host.Step(30);
        Assert.Equal(dragged, view.Transform.Position.X);
        for (var i = 0; i < 9; i++) Host.Drag(middle, middle - new Vector2(300, 0), seconds: 0.1f);
        // Nine more drags ask for more ground than there is, so the right edge of the view stops
        // at 8.5.
        Assert.Equal(8.5f, view.Transform.Position.X + view.VisibleSize.X / 2, 0.01f);
    }

    [Fact]
    public void Where_the_limits_are_crossed_every_pinch_ends_at_the_upper_one()
    {
        Enter("Device");
        var ground = new SceneObject("Ground");
        ground.Add<TouchBox>().Size = new Vector2(20);
        ground.Add<HomeDeviceTest>();
        Assert.Equal(5.3f, Camera.Main!.Size);
        Host.Touches.Pinch(Host.Display.Size / 2, 1);
        Host.Step(60);
        Assert.Equal(2, Camera.Main.Size);
    }
}
