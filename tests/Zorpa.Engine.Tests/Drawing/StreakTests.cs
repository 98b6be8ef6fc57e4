/*
 * Checks the two kinds of band, a Streak held between two objects and a Strand built from points,
 * by reading pixels beside, on and beyond them.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class StreakTests : DrawingTest
{
    [Fact]
    public void A_streak_hangs_between_its_ends_wherever_they_go()
    {
        var (from, to) = (new SceneObject("from"), new SceneObject("to"));
        var streak = new SceneObject("streak").Add<Streak>();
        (streak.Tint, streak.Sprite, streak.IsTiled, streak.Width) = (Green, Sprite("w"), true, 10);
        streak.Connect(from, to);
        from.Transform.Position = new Vector3(-0.4f, 0.2f, 0);
        to.Transform.Position = new Vector3(0.4f, 0.2f, 0);
        // Both ends moved after Connect and no step was taken, so drawing itself must look up
        // where they are.
        Assert.Equal(("nothing", "green", "nothing"), (Seen(), Seen(0, 20), Seen(45, 20)));
        from.Destroy();
        // The lost end stays at (-0.4, 0.2), so the streak now hangs straight down.
        to.Transform.Position = new Vector3(-0.4f, -0.4f, 0);
        Host.Step();
        Assert.Equal(("nothing", "green"), (Seen(0, 20), Seen(-40, -10)));
        streak.Width = 0.000001f; // The last moment of one that closes.
        Assert.Equal("nothing", Seen(-40, -10));
    }

    [Fact]
    public void A_strand_may_grow_wider()
    {
        var strand = new SceneObject("strand").Add<Strand>();
        strand.Sprite = Sprite("w");
        strand.Add(new(-0.4f, 0), new(0, 0.02f), 0, Green);
        // The second vector reaches to either side: at x = 0.35 it has grown to about 0.28, which
        // covers both 20 and -20, but at -0.35 only to about 0.04.
        strand.Add(new(0.4f, 0), new(0, 0.3f), 1, Green);
        Assert.Equal(("nothing", "green", "green"), (Seen(-35, 20), Seen(35, 20), Seen(35, -20)));
    }
}
