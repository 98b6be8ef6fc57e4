/*
 * Checks particle effects by running the host for a counted number of steps, then reading pixels
 * or asking whether the effect is alive. Sixty steps make a second. Seen counts pixels from the
 * middle of the screen, a hundred to one unit of the world. Burst makes the usual emitter, and a
 * test changes only the settings it is about before it steps on. The expected places and times
 * follow from the numbers in Burst, so changing those moves results in several tests.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class ParticlesTests : DrawingTest
{
    /// <summary>
    /// The end comes after the longer of duration and delay plus life. The three rows reach half a
    /// second, or thirty steps, by life, by duration, and by delay and life together. No picture is
    /// asked for, so the end can not depend on drawing.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0, 0.2f, 30)]
    [InlineData(0.1f, 0, 0.5f, 30)]
    [InlineData(0.25f, 0.25f, 0.1f, 30)]
    public void An_effect_ends_on_time_although_nobody_looks(float life, float delay, float duration, int steps)
    {
        var root = new SceneObject("effect");
        root.Add<Particles>().Sprites = [Sprite("r")];
        var part = Burst(Sprite("r"), new SceneObject("part", root));
        (part.Life, part.Delay, part.Duration) = (life, delay, duration);
        // The root has short times of its own, so at step 29 only the child can keep the effect
        // alive.
        var effect = root.Get<Particles>()!;
        (effect.Duration, effect.Life) = (0.1f, 0.1f);

        effect.Play();
        Host.Step(steps - 1);
        Assert.True(effect.IsAlive);
        Host.Step(2);
        Assert.False(effect.IsAlive);
        effect.Play();
        Assert.True(effect.IsAlive);
        effect.Clear();
        Assert.False(effect.IsAlive);
    }

    [Theory]
    [InlineData(true, false, "nothing", "red")]
    [InlineData(false, false, "red", "nothing")]
    [InlineData(true, true, "nothing", "red")]
    [InlineData(false, true, "red", "nothing")]
    public void Free_ones_stay_where_they_were_emitted(bool isFree, bool isInInterface, string atObject, string behind)
    {
        var emitter = new SceneObject("emitter", isInInterface ? Interface().Object : null);
        if (isInInterface) emitter.Add<Area>();
        var particles = Burst(Sprite("r"), emitter);
        particles.IsFree = isFree;
        // Emitted at pixel -30 and then moved to 30: a free particle stays behind, a bound one
        // goes along.
        particles.Transform.Position = new Vector3(-0.3f, 0, 0);
        Host.Step();
        particles.Transform.Position = new Vector3(0.3f, 0, 0);
        Host.Step();
        Assert.Equal((atObject, behind), (Seen(30), Seen(-30)));
    }

    [Fact]
    public void What_flies_follows_speed_and_gravity_at_any_moment()
    {
        var particles = Burst(Sprite("r"), new SceneObject("emitter"));
        (particles.Speed, particles.Direction, particles.Spread) = (60, 90, 0);
        (particles.Gravity, particles.Life) = (120, 2);
        // Up for half a second, and down again.
        Host.Step(31);
        // After half a second the height is 60 * 0.5 - 120 * 0.25 / 2 = 15 pixels, and the square
        // reaches from 10 to 20. After a whole second it is 60 - 60 = 0.
        Assert.Equal(("red", "nothing"), (Seen(0, 15), Seen(0, 28)));
        Host.Step(30);
        Assert.Equal(("red", "nothing"), (Seen(), Seen(0, 15)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Those_that_follow_their_flight_point_ahead_also_from_a_turned_emitter(bool isFree)
    {
        var particles = Burst(Sprite("rg"), new SceneObject("emitter"));
        (particles.IsFree, particles.FollowsFlight) = (isFree, true);
        (particles.Speed, particles.Spread) = (1, 0);
        // The two-pixel sprite is twenty pixels long, red behind and green ahead. Turned by 90
        // degrees, ahead is up, so the halves lie around 5 and -5.
        particles.Transform.LocalAngle = 90;
        Host.Step();
        Assert.Equal(("green", "red"), (Seen(0, 5), Seen(0, -5)));
    }

    [Fact]
    public void What_lingers_finishes_without_its_object_and_looks_as_before()
    {
        var group = new SceneObject("group").Add<Group>();
        group.Alpha = 0.5f;
        var particles = Burst(Sprite("r"), new SceneObject("effect", group.Object));
        (particles.Lingers, particles.DrawingLayer) = (true, "Effect");
        particles.Transform.LocalPosition = new Vector3(0.3f, 0, 0);
        Square(Blue, 100).DrawingLayer = "Bubble";
        Host.Step();
        var before = Host.Picture()[80, 50];

        group.Object.Destroy();
        Host.Step();
        Assert.Equal(before, Host.Picture()[80, 50]);
        // Half red over blue shows that the alpha of the group counts, and still does once the
        // group is gone.
        Assert.Equal((0.5f, 0.5f), (MathF.Round(before.R, 1), MathF.Round(before.B, 1)));
        Host.Step(60);
        Assert.Equal("blue", Seen(30));
        // When its life is over, nothing that carried the lingering particle may be left among the
        // roots.
        Assert.Equal(["Camera", "Square"], Host.Scenes.Active.Roots.Select(root => root.Name));
    }

    [Fact]
    public void Nothing_lingers_into_the_next_scene()
    {
        Burst(Sprite("r"), new SceneObject("effect")).Lingers = true;
        Host.Step();
        // The next scene needs a camera of its own, or an empty picture would prove nothing.
        var camera = SceneObject.Detached("Camera");
        camera.Add<Camera>().Size = 0.5f;
        Assert.Equal("red", Seen());
        Host.Scenes.Enter("next", [camera]);
        Assert.Equal("nothing", Seen());
    }

    [Fact]
    public void Emitting_makes_no_garbage_and_never_rolls_the_dice_of_the_rules()
    {
        var rain = Burst(Sprite("r"), new SceneObject("rain"));
        (rain.Rate, rain.Duration, rain.IsLooping, rain.IsFree) = (600, 0.1f, true, true);
        // The first 200 steps let buffers grow to their full size; only the second 200 are
        // measured.
        Host.Step(200);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Step(200);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // The host's first number still equals that of a fresh generator with the same seed, so
        // emitting took none.
        Assert.Equal(new Random(Host.Settings.Seed).Next(), Host.Random.Next());
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(100, 35)]
    public void At_the_lowest_quality_fewer_are_seen_for_the_same_time(int count, int seen)
    {
        Host.Painter.Quality = Quality.Levels[0];
        var particles = Burst(Sprite("r"), new SceneObject("emitter"));
        (particles.Burst, particles.Form, particles.FormSize) = (count, EmissionForm.Ring, new Vector2(80));
        (particles.Scale, particles.Duration) = (1, 0.1f);
        Host.Step(29);
        var picture = Host.Picture();
        var pixels = Enumerable.Range(0, 100 * 100).Count(i => picture[i % 100, i / 100].R > 0);
        // A particle is one pixel in size but may lie across up to four, hence the upper bound.
        Assert.InRange(pixels, seen, 4 * seen);
        Assert.True(particles.IsAlive);
        Host.Step(2);
        Assert.False(particles.IsAlive);
    }

    [Theory]
    [InlineData("1.5", 1.5f, 1.5f)]
    [InlineData("-1..2", -1, 2)]
    public void A_range_is_written_with_two_dots(string text, float from, float to) =>
        Assert.Equal(new NumberRange(from, to), NumberRange.Parse(text));

    /// <summary>One square of ten pixels for half a second.</summary>
    private static Particles Burst(Sprite sprite, SceneObject on)
    {
        // The sprites used here are one or two pixels wide, so a scale of 10 makes each of their
        // pixels a ten-pixel square.
        var particles = on.Add<Particles>();
        (particles.Sprites, particles.Burst, particles.Scale, particles.Life) = ([sprite], 1, 10, 0.5f);
        return particles;
    }
}
