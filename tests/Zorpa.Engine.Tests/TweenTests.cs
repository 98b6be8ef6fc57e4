/*
 * Checks tweens, eases, curves and routes. The tweens run on the host: a test starts them,
 * advances Host.Step by a counted number of steps, 60 to the second, and compares the position,
 * scale or alpha reached. Coroutines started with Host.Run wait for a tween by yielding it and
 * write into _seen when they go on. Eases, curves and routes are plain functions of a number here
 * and are asked without any step.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class TweenTests : TestHost
{
    private readonly SceneObject _thing;
    private readonly List<string> _seen = [];

    public TweenTests() => _thing = new SceneObject("thing");

    private float X => _thing.Transform.Position.X;

    [Fact]
    public void It_arrives_in_the_step_that_people_would_count_and_wakes_who_waits()
    {
        Host.Run(Watch());
        Host.Step(15);
        Assert.Equal(5, X, 3);
        // Half a second is 30 steps. After 29 nothing may have arrived; the 30th brings the
        // callback first and then the waiting coroutine, both at exactly 10.
        Host.Step(14);
        Assert.Empty(_seen);
        Host.Step();
        Assert.Equal(["arrived at 10", "went on at 10"], _seen);

        IEnumerator Watch()
        {
            yield return Tween.Move(_thing.Transform, new Vector3(10, 0, 0), 0.5f).Then(() => _seen.Add($"arrived at {X}"));
            _seen.Add($"went on at {X}");
        }
    }

    [Fact]
    public void After_a_delay_it_begins_where_the_thing_is_then()
    {
        Tween.Move(_thing.Transform, new Vector3(10, 0, 0), 0.5f).Delay(0.5f);
        Host.Step(20);
        // The delay ends after step 30, so the move starts from 6 and not from 0. At step 45 it is
        // half way from 6 to 10.
        _thing.Transform.Position = new Vector3(6, 0, 0);
        Host.Step(25);
        Assert.Equal(8, X, 3);
    }

    [Fact]
    public void It_loops_or_goes_back_and_forth()
    {
        var other = new SceneObject("other").Transform;
        Tween.Scale(_thing.Transform, 3, 1).Loop(2);
        var swing = Tween.Scale(other, 3, 1).BackAndForth();
        // After 1.5 seconds both are at 2: one is half way up its second loop, the other half way
        // back. At 1.75 seconds they part, at 2.5 and 1.5.
        Host.Step(90);
        Assert.Equal((2, 2), (Round(_thing.Transform), Round(other)));
        Host.Step(15);
        Assert.Equal((2.5f, 1.5f), (Round(_thing.Transform), Round(other)));
        // This makes 62 seconds in all. The loop ended after two and stays at 3; the swing has
        // come back to 1 for the 31st time and has no end.
        Host.Step(60 * 60 + 15);
        Assert.Equal((3, 1), (Round(_thing.Transform), Round(other)));
        Assert.True(swing.IsRunning);

        static float Round(Transform transform) => MathF.Round(transform.LocalScale.X, 3);
    }

    [Fact]
    public void It_ends_with_its_object_and_lets_go_of_who_waits()
    {
        var others = new[] { new SceneObject("destroyed"), new SceneObject("hidden"), new SceneObject("stopped") };
        foreach (var thing in others)
            Host.Run(Watch(Tween.Move(thing.Transform, Vector3.One, 9).Then(() => _seen.Add("never")), thing.Name));
        Host.Step();
        others[0].Destroy();
        others[1].IsActive = false;
        Tween.StopAll(others[2]);
        Host.Step();
        // The waiting coroutines go on, but the callbacks given to Then do not run, since none of
        // the moves arrived.
        Assert.Equal(["destroyed", "hidden", "stopped"], _seen);
        others[1].IsActive = true;
        Host.Step(9);
        // One step of a nine-second move is about 0.002. Had the move resumed with its object, ten
        // steps would have brought it to about 0.019.
        Assert.True(others[1].Transform.Position.X < 0.01f);

        IEnumerator Watch(Tween tween, string note)
        {
            yield return tween;
            _seen.Add(note);
        }
    }

    [Fact]
    public void The_one_that_began_last_has_the_say_and_the_other_still_keeps_its_appointment()
    {
        Tween.Move(_thing.Transform, new Vector3(10, 0, 0), 1).Then(() => _seen.Add("counted on"));
        Host.Step(6);
        // It starts at step 6 and is over at step 12, long before the first move would end at step
        // 60. The first one must not take the position back in between, but its callback still
        // comes.
        Tween.Move(_thing.Transform, Vector3.Zero, 0.1f);
        Host.Step(60);
        Assert.Equal(0, X);
        Assert.Equal(["counted on"], _seen);
    }

    [Fact]
    public void Real_time_goes_on_while_the_game_stands_still()
    {
        Host.Clock.Scale = 0;
        var group = _thing.Add<Group>();
        Tween.Fade(group, 0, 0.5f).InRealTime();
        // This one follows the stopped clock and must not move, while the fade beside it finishes.
        Tween.Move(_thing.Transform, Vector3.One, 0.5f);
        Host.Step(30);
        Assert.Equal((0, 0), (group.Alpha, X));
    }

    [Fact]
    public void An_error_ends_only_the_tween_that_made_it()
    {
        var broken = Tween.Number(_thing.Add<Group>(), 0, 1, 1, _ => throw new InvalidOperationException("broken on purpose"));
        Tween.Move(_thing.Transform, new Vector3(10, 0, 0), 0.5f);
        Host.Step(30);
        Assert.False(broken.IsRunning);
        Assert.Equal(10, X);
        // The error is logged once, with the name of the object, and not again in each of the 30
        // steps.
        Assert.Contains("thing", Assert.Single(Logged));
    }

    [Fact]
    public void Every_ease_begins_at_0_and_ends_at_1_and_goes_as_it_is_called()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, ease.At(0), 4);
            Assert.Equal(1, ease.At(1), 4);
            var name = ease.ToString();
            // InOut has to be tested before In, because those names begin with In as well.
            if (name.StartsWith("InOut") || name is "Linear" or "Smooth") Assert.Equal(0.5f, ease.At(0.5f), 4);
            else if (name.StartsWith("In")) Assert.True(ease.At(0.5f) < 0.45f, name);
            else Assert.True(ease.At(0.5f) > 0.55f, name);
        }
        // These two may shoot past 1 on the way, so the values of an ease are not limited to 0 to
        // 1.
        Assert.True(Ease.OutBack.At(0.6f) > 1.05f);
        Assert.True(Ease.OutElastic.At(0.15f) > 1.2f);
    }

    [Fact]
    public void Smooth_keys_flow_through_but_stay_in_their_range()
    {
        // The two keys at 3 are the hard part: a curve that flows through them carelessly would
        // bulge above 3 between times 2 and 3.
        var curve = Curve.Parse("0:0 1:1:smooth 2:3:smooth 3:3:smooth 4:0:smooth");
        var (last, lastSpeed) = (0f, 0f);
        for (var time = 0.01f; time < 4; time += 0.01f)
        {
            var value = curve.At(time);
            Assert.InRange(value, 0, 3);
            // Compares each small step with the one before. A sharp corner from a slope of 2 to a
            // slope of 0 would change it by 0.02, ten times the limit.
            Assert.InRange(value - last - lastSpeed, -0.002f, 0.002f);
            (last, lastSpeed) = (value, value - last);
        }
        Assert.Equal(1, curve.At(1));
        // Keys have to come in order of time.
        Assert.Throws<FormatException>(() => Curve.Parse("0:0 2:1 1:1"));
    }

    [Fact]
    public void A_route_passes_its_stations_at_even_speed()
    {
        Vector3[] stations = [Vector3.Zero, new(1, 2, 0), new(7, 2, 0), new(7, 0, 0)];
        // The bent route uses the second station only as its bend, so all three share their first
        // and last points.
        foreach (var route in new[] { Route.Through(stations), Route.Straight(stations), Route.Bent(stations[0], stations[1], stations[3]) })
        {
            Assert.Equal(stations[0], route.At(0));
            Assert.Equal(stations[3], route.At(1));
            var steps = Enumerable.Range(0, 100).Select(i => Vector3.Distance(route.At(i / 100f), route.At((i + 1) / 100f))).ToList();
            // The straight legs are about 2.2, 6 and 2 long. Giving each leg the same share of
            // time would make the steps on the longest far larger than average. Shorter steps are
            // allowed, as a step across a corner cuts it off.
            Assert.True(steps.Max() < steps.Average() * 1.05f, $"{steps.Max()} against {steps.Average()}");
        }
        foreach (var station in stations)
            Assert.True(Enumerable.Range(0, 1001).Min(i => Vector3.Distance(Route.Through(stations).At(i / 1000f), station)) < 0.01f);

        // The middle of the curve lies half way between its ends' middle and the bend.
        var bent = Route.Bent(new(-1, 0, 0), new(0, 2, 0), new(1, 0, 0)).At(0.5f);
        Assert.True(Vector3.Distance(new Vector3(0, 1, 0), bent) < 0.01f, $"{bent}");
    }
}
