/*
 * Checks how the camera, a shared canvas and touch boxes adapt to the screen and to the things
 * they belong to.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class ScreenFittingTests : GameTest
{
    /// <summary>
    /// The rows fit a size of 15 up to a height of 1.775 widths, then a straight rise of about
    /// 7.686 per further width: 2.5 gives 15 + 0.725 × 7.686, about 20.57.
    /// </summary>
    [Theory]
    [InlineData(1000, 1500, 15)]
    [InlineData(1000, 1775, 15)]
    [InlineData(1500, 3248, 18)]
    [InlineData(1000, 2500, 20.572f)]
    public void Tall_screens_see_more_of_the_height(int width, int height, float size)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Object.Add<CameraMatcher>().Camera = camera;
        Host.Display.Resize(new Vector2(width, height));
        Assert.Equal(size, camera.Size, 2);
    }

    [Fact]
    public void A_canvas_of_all_scenes_returns_to_the_camera_with_its_own_layer()
    {
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        canvas.IsFixed = true;
        var shared = canvas.Object.Add<UICanvas>();
        shared.LayerName = SortingLayer.ON_UI;
        // OnSceneLoad is called by hand; it clears IsFixed and puts LayerName on the canvas.
        shared.OnSceneLoad();
        Assert.Equal((false, "OnUI"), (canvas.IsFixed, canvas.DrawingLayer));
    }

    [Fact]
    public void A_touch_box_reaches_a_little_beyond_its_rectangle()
    {
        var thing = new SceneObject("Button");
        var area = thing.Add<Area>();
        (area.Pivot, area.SizeDelta) = (Vector2.Zero, new Vector2(40, 20));
        var box = thing.Add<TouchBox>();
        thing.Add<ResizeBoxCollider>();
        Host.Step();
        // The offset is the rectangle's middle, as its pivot is a corner; the size gains 5 on each
        // side.
        Assert.Equal((new Vector2(20, 10), new Vector2(50, 30)), (box.Offset, box.Size));
    }
}
