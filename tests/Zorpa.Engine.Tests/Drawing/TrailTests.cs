/*
 * Checks the trail behind a moving object by flying it along the screen and reading pixels on its
 * way. Each test starts with the trail from the constructor, and Fly moves it one place per step.
 * A flight takes eleven steps and a trail lives for twelve, so all of it is still there when Fly
 * returns.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class TrailTests : DrawingTest
{
    private readonly Trail _trail;

    public TrailTests()
    {
        _trail = new SceneObject("flyer").Add<Trail>();
        (_trail.Width, _trail.Life) = (20, 0.2f);
        // The same width all along, so that pixels near the old end count as much as others.
        _trail.WidthOverLength = new Curve((0, 1));
        _trail.ColourOverLength = Red;
    }

    [Fact]
    public void A_trail_shows_the_way_and_fades_when_its_object_stands_still()
    {
        Fly(-0.4f, 0.4f);
        Assert.Equal("red", Seen());
        // A stopped clock must stop the fading too, or sixty steps would outlast the life of the
        // trail.
        Host.Clock.Scale = 0;
        Host.Step(60);
        Assert.Equal("red", Seen());
        Host.Clock.Scale = 1;
        Host.Step(13);
        Assert.Equal(("nothing", "nothing"), (Seen(), Seen(40)));
    }

    [Fact]
    public void Cleared_before_a_flight_it_draws_no_line_from_the_last_place()
    {
        Fly(-0.4f, -0.2f);
        _trail.Clear();
        // Joined to the first flight, this one would draw through the middle.
        Fly(0.2f, 0.4f);
        Assert.Equal(("nothing", "nothing", "red"), (Seen(-30), Seen(), Seen(30)));
    }

    [Theory]
    [InlineData(true, "red")]
    [InlineData(false, "nothing")]
    public void It_can_linger_when_its_object_goes_back_into_the_pool(bool lingers, string seen)
    {
        _trail.Lingers = lingers;
        Fly(-0.4f, 0.4f);
        _trail.Object.IsActive = false;
        Assert.Equal(seen, Seen());
        // The next flight from the pool is a new trail.
        _trail.Transform.Position = new Vector3(0, -0.4f, 0);
        _trail.Object.IsActive = true;
        Host.Step(2);
        Assert.Equal("nothing", Seen(0, -20));
        // With the two steps before, this is longer than a life, so what lingered is gone too.
        Host.Step(13);
        Assert.Equal("nothing", Seen());
    }

    /// <summary>In ten steps along the middle of the screen.</summary>
    private void Fly(float from, float to)
    {
        for (var i = 0; i <= 10; i++)
        {
            _trail.Transform.Position = new Vector3(float.Lerp(from, to, i / 10f), 0, 0);
            Host.Step();
        }
    }
}
