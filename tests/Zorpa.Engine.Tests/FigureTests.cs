/*
 * Checks three behaviours of figures: Facing chooses between front and back, Sway lets a part lag
 * behind, and Blink closes the eyes for a moment. Each test builds a small tree of objects, moves
 * or turns it and then steps the host. Results are read from active flags, sprites and directions
 * in the world, not from pixels. Picture and Turn supply sprites and rotations, and Near compares
 * vectors with room for rounding.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class FigureTests : TestHost
{
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(-60, false, false)]
    [InlineData(60, false, true)]
    [InlineData(180, true, false)]
    [InlineData(240, true, false)]
    [InlineData(120, true, true)]
    public void A_turned_figure_shows_its_other_side_and_never_gets_thin(float degrees, bool fromBehind, bool looksLeft)
    {
        // Built detached, so that Facing has its names before the tree enters the scene. A name
        // without an object, like "missing", must do no harm.
        var whole = SceneObject.Detached("whole");
        var view = new SceneObject("view", whole);
        var (face, back) = (new SceneObject("face", view), new SceneObject("back", view));
        var facing = view.Add<Facing>();
        (facing.Front, facing.Back) = (["face", "missing"], ["back"]);
        Host.Scenes.Active.Adopt(whole);
        Assert.Equal((true, false), (face.IsActive, back.IsActive));

        // The right-hand turn comes first, around the figure's own axis, and the tilt after it.
        whole.Transform.LocalRotation = Turn(Vector3.UnitX, -35) * Turn(Vector3.UnitY, degrees);
        Host.Step();
        Assert.Equal((!fromBehind, fromBehind), (face.IsActive, back.IsActive));
        // Only the direction may change, not the length: a plain turn by 60 degrees would leave
        // half the width.
        Near(looksLeft ? -Vector3.UnitX : Vector3.UnitX, view.Transform.ToWorld(Vector3.UnitX));
        Near(Vector3.UnitY, view.Transform.ToWorld(Vector3.UnitY));

        // Later it takes its time, and a turn in the plane of the screen stays one.
        whole.Transform.LocalRotation = Turn(Vector3.UnitZ, 90) * Turn(Vector3.UnitY, degrees + 180);
        Host.Step(10);
        Assert.Equal((fromBehind, !fromBehind), (face.IsActive, back.IsActive));
        // Switching the figure off and on again must not reset the side it shows.
        whole.IsActive = false;
        whole.IsActive = true;
        Assert.Equal((fromBehind, !fromBehind), (face.IsActive, back.IsActive));
        Near(-Vector3.UnitX, view.Transform.ToWorld(Vector3.UnitY));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void What_sways_lags_behind_and_comes_to_rest(float mirror)
    {
        var head = new SceneObject("head");
        head.Transform.LocalScale = new Vector3(mirror, 1, 1);
        // Inactive until the image and its pivot at the lower edge are set, so Sway starts with
        // both.
        var antenna = new SceneObject("antenna", head) { IsActive = false };
        antenna.Add<Image>().Sprite = Picture("antenna", new Vector2(0.5f, 0));
        antenna.Add<Sway>();
        antenna.IsActive = true;
        Host.Step();
        Assert.Equal(0, Lean());

        for (var i = 0; i < 5; i++)
        {
            head.Transform.Position += new Vector3(0.03f, 0, 0);
            Host.Step();
        }
        // It leans against the movement, and to the same side under a mirrored head.
        Assert.InRange(Lean(), -0.7f, -0.1f);
        Host.Step(300);
        Assert.Equal(0, Lean(), 3);

        // A jump this far is a change of place, not a movement, and must not make it swing.
        head.Transform.Position += new Vector3(100, 0, 0);
        Host.Step();
        Assert.Equal(0, Lean(), 3);

        // How far the upper end stands to the side of the lower one, in the world, so mirroring is
        // already included.
        float Lean() => antenna.Transform.ToWorld(Vector3.UnitY).X - antenna.Transform.Position.X;
    }

    [Fact]
    public void Eyes_close_for_a_moment_and_are_left_open()
    {
        var face = new SceneObject("face") { IsActive = false };
        var eyes = new SceneObject("eyes_open", face).Add<Image>();
        var (open, closed) = (Picture("open"), Picture("closed"));
        eyes.Sprite = open;
        new SceneObject("eyes_closed", face) { IsActive = false }.Add<Image>().Sprite = closed;
        var blink = face.Add<Blink>();
        face.IsActive = true;

        for (var i = 0; i < 3; i++)
        {
            // Closing may take up to 600 steps to come, but the eyes must open again within ten.
            Assert.True(Host.StepUntil(() => eyes.Sprite == closed, 600));
            Assert.True(Host.StepUntil(() => eyes.Sprite == open, 10));
        }
        Host.StepUntil(() => eyes.Sprite == closed, 600);
        // Removed in the middle of a blink, it has to put back both the open sprite and the scale.
        blink.Destroy();
        Host.Step();
        Assert.Equal((open, Vector3.One), (eyes.Sprite, eyes.Transform.LocalScale));
    }

    private static Sprite Picture(string name, Vector2? pivot = null)
    {
        var whole = new Picture(20, 40).ToSprite(name);
        // A second sprite over the same atlas and region, because the pivot is chosen when a
        // sprite is made.
        return new Sprite
        {
            Name = name,
            Size = whole.Size,
            Atlas = whole.Atlas,
            Region = whole.Region,
            Visible = whole.Visible,
            Pivot = pivot ?? whole.Pivot,
        };
    }

    private static Quaternion Turn(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees));

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"expected {expected}, got {actual}");
}
