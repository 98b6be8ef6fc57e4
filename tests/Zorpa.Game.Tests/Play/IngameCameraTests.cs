/*
 * Checks the view and the offset that IngameCamera works out from the display and its safe area,
 * and which camera counts as the stage's. The display must be set before the component is added.
 * Size is half the height of the view in world units, so a camera whose lower edge lies at 0 has
 * its centre at Size.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>However high a screen is, the stage stands on its lower edge.</summary>
public sealed class IngameCameraTests : GameTest
{
    [Theory]
    [InlineData(1536, 2048, 0, 5.68f, 0)]
    [InlineData(1080, 2340, 0, 7.205f, 0)]
    [InlineData(1080, 2340, 117, 7.205f, 0.7205f)]
    public void The_view_begins_at_the_ground_and_the_stage_above_the_unsafe_strip(int width, int height, int strip, float size, float offset)
    {
        Host.Display.Resize(new Vector2(width, height));
        Host.Display.SafeArea = new Bounds(new Vector2(0, strip), new Vector2(width, height));
        var thing = new SceneObject("Camera");
        var camera = thing.Add<Camera>();
        thing.Add<IngameCamera>();

        Assert.Equal(size, camera.Size, 0.002f);
        // The lower left corner of the screen must be at height 0 whatever the format and the
        // strip.
        Assert.Equal(0, camera.ScreenToWorld(Vector2.Zero).Y, 0.001f);
        // The strip is turned from pixels into world units: 117 of 2340 pixels are 0.05 of the
        // view, which is 2 x 7.205 = 14.41 high, so 0.7205.
        Assert.Equal(offset, IngameCamera.GetPosOffset(withCamera: false), 0.001f);
        Assert.Equal(offset + size, IngameCamera.GetPosOffset(withCamera: true), 0.002f);
    }

    [Fact]
    public void A_preview_leaves_the_stage_its_camera()
    {
        var stage = new SceneObject("Stage");
        stage.Add<Camera>();
        stage.Add<IngameCamera>();
        // Set before the second camera is added, so that this one doesn't take the place of the
        // stage's as Instance.
        IngameCamera.IsSkillPreview = true;
        var preview = new SceneObject("Preview");
        preview.Add<Camera>();
        preview.Add<IngameCamera>();

        Assert.Equal((stage, 0f), (IngameCamera.Instance!.Object, IngameCamera.GetCameraPos()));
        Assert.Equal(-3.44f, IngameCamera.GetPosOffset(withCamera: true), 0.001f);
        // The flag is static and would outlive this test. Once it is cleared, the position is that
        // of the stage's camera again, 5.68 instead of 0.
        IngameCamera.IsSkillPreview = false;
        Assert.Equal(5.68f, IngameCamera.GetCameraPos(), 0.001f);
    }
}
