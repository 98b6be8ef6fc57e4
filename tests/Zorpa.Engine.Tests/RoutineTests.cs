/*
 * Checks how routines, iterators that pause at each yield, start, wait, stop, fail and end with
 * their owner. Tests start the small iterators from the bottom of the class with Host.Run or a
 * component's Run, and move time on by hand with Host.Step. The iterators write what they reach
 * into _seen, whose content and order the asserts compare. xUnit makes a new instance for each
 * test, so _seen starts empty.
 */
using System.Collections;

namespace Zorpa.Engine.Tests;

public sealed class RoutineTests : TestHost
{
    private readonly List<string> _seen = [];

    [Fact]
    public void It_runs_to_the_first_wait_at_once_and_then_once_a_step()
    {
        Host.Run(Count(3));
        Assert.Equal(["1"], _seen);
        Host.Step();
        Assert.Equal(["1", "2"], _seen);
        // The first of these five steps notes 3, the second resumes the loop and ends it, and the
        // others find nothing left to run.
        Host.Step(5);
        Assert.Equal(["1", "2", "3"], _seen);
    }

    [Fact]
    public void Whoever_waits_goes_on_in_the_step_in_which_the_other_ends()
    {
        // Count(3) notes 1 within Run and 2 and 3 in the next two steps, but ends only when a
        // third step resumes it after its last yield. The waiter has to go on in that same step.
        var inner = Host.Run(Count(3));
        Host.Run(After(inner, "after"));
        Host.Step(2);
        Assert.Equal(["1", "2", "3"], _seen);
        Host.Step();
        Assert.Equal(["1", "2", "3", "after"], _seen);
    }

    [Fact]
    public void Waiting_for_an_ended_one_costs_one_step_and_stopping_wakes_nobody()
    {
        // Count(0) never reaches a yield, so it is over before Run returns.
        var ended = Host.Run(Count(0));
        Host.Run(After(ended, "ended"));
        Assert.Empty(_seen);
        Host.Step();
        Assert.Equal(["ended"], _seen);

        var stopped = Host.Run(Count(9));
        Host.Run(After(stopped, "never"));
        stopped.Stop();
        Host.Step(20);
        Assert.DoesNotContain("never", _seen);
    }

    /// <summary>
    /// At 60 steps a second 0.1 takes 6 and 0.5 takes 30, while 0 still costs one. 0.1f is slightly
    /// more than 0.1, so rounding 60 times its value up in double precision would give 7.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.1f, 6)]
    [InlineData(0.5f, 30)]
    public void Seconds_end_in_the_step_that_people_would_count(float seconds, int steps)
    {
        // Both routines wait for this one object, so progress made for the first must not shorten
        // or lengthen the wait of the second.
        var shared = Wait.Seconds(seconds);
        Host.Run(After(shared, "first"));
        Host.Run(After(shared, "second"));
        Host.Step(steps - 1);
        Assert.Empty(_seen);
        Host.Step();
        Assert.Equal(["first", "second"], _seen);
    }

    [Fact]
    public void Frozen_game_time_holds_game_waits_but_not_real_ones()
    {
        Host.Clock.Scale = 0;
        Host.Run(After(Wait.Seconds(0.1f), "game"));
        Host.Run(After(Wait.RealSeconds(0.1f), "real"));
        Host.Step(60);
        Assert.Equal(["real"], _seen);
    }

    [Fact]
    public void Finally_runs_once_however_it_ends()
    {
        var owner = new SceneObject("owner").Add<Diary>();
        // The routine is stopped while its first stretch is still running inside Run. That stretch
        // is carried out up to the yield, and there the routine ends, so "never" is not noted.
        var fromInside = owner.Run(StopAllFromInside(owner));
        Assert.Equal(["stretch ends", "finally"], _seen);
        Assert.False(fromInside.IsRunning);

        _seen.Clear();
        owner.Run(Guarded());
        // This ends the routine at once, without a step. The steps that follow must not run its
        // finally block again.
        owner.Object.IsActive = false;
        Assert.Equal(["finally"], _seen);
        Host.Step(3);
        Assert.Equal(["finally"], _seen);

        Assert.False(owner.Run(Guarded()).IsRunning);
        Assert.Contains("inactive", Assert.Single(Logged));
    }

    [Fact]
    public void An_error_ends_those_who_wait_for_it_and_is_told_once()
    {
        // Fail throws in the first step. The error goes along the chain from broken to waiting to
        // waitingForThat, whose finally blocks run without "went on", yet the log gets one entry,
        // not three.
        var broken = Host.Run(Fail());
        var waiting = Host.Run(GuardedAfter(broken));
        var waitingForThat = Host.Run(GuardedAfter(waiting));
        Host.Step(2);
        Assert.Equal(["finally", "finally"], _seen);
        Assert.False(waitingForThat.IsRunning);
        Assert.Single(Logged);
    }

    [Fact]
    public void An_error_in_a_condition_ends_only_who_waits_for_it()
    {
        Host.Run(GuardedAfter(Wait.Until(() => throw new InvalidOperationException("broken on purpose"))));
        Host.Run(After(Wait.Step, "other"));
        Host.Step(2);
        Assert.Equal(["finally", "other"], _seen);
        Assert.Single(Logged);
    }

    [Fact]
    public void Bare_steps_belong_to_the_routine_that_yields_them()
    {
        // What is yielded here is a plain iterator that was never given to Run. It lives inside
        // outer, so stopping outer has to end it too, or its finally block would not run.
        var outer = Host.Run(Yield(Guarded()));
        outer.Stop();
        Assert.Equal(["finally"], _seen);
    }

    [Fact]
    public void Bare_steps_end_too_when_they_stop_the_routine_that_yields_them()
    {
        Routine? outer = null;
        outer = Host.Run(Outer());
        Host.Step(3);
        Assert.Empty(_seen);

        IEnumerator Outer()
        {
            // Run carries out the first stretch before it returns, so outer is still null now.
            // This yield puts Inner off to a later step, after the assignment.
            yield return null;
            yield return Inner();
        }

        IEnumerator Inner()
        {
            outer!.Stop();
            yield return null;
            _seen.Add("went on");
        }
    }

    [Fact]
    public void A_destroyed_owner_does_nothing_more_even_when_what_it_waits_for_ends()
    {
        var owner = new SceneObject("owner").Add<Diary>();
        // The inner Run comes first, and its routine destroys the owner in the next step and ends
        // there. That ending would wake the waiter, which must already be gone.
        owner.Run(GuardedAfter(Host.Run(Destroy(owner.Object))));
        Host.Step();
        Assert.Equal(["finally"], _seen);
    }

    [Fact]
    public void Routines_of_the_host_end_with_it()
    {
        Host.Run(Guarded());
        Host.Dispose();
        Assert.Equal(["finally"], _seen);
    }

    [Fact]
    public void The_end_of_a_step_comes_after_late_updates()
    {
        Diary.Open.Value = _seen;
        new SceneObject("a").Add<Diary>();
        Host.Step();
        // Drops what the first step wrote, so that the assert sees the order within a single step.
        _seen.Clear();
        Host.Run(After(Wait.EndOfStep, "end"));
        Host.Step();
        Assert.Equal(["a update", "a late", "end"], _seen);
    }

    [Fact]
    public void Who_goes_on_at_the_end_of_a_step_meets_the_next_end_a_step_later()
    {
        var first = Host.Run(After(Wait.EndOfStep, "first"));
        Host.Run(Second());
        Host.Step();
        Assert.Equal(["first", "second"], _seen);
        Host.Step();
        Assert.Equal(["first", "second", "third"], _seen);

        IEnumerator Second()
        {
            // first ends at the end of step one and this routine goes on right there. Its own wait
            // for an end must then mean step two, or "third" would come too early.
            yield return first;
            _seen.Add("second");
            yield return Wait.EndOfStep;
            _seen.Add("third");
        }
    }

    [Fact]
    public void Without_a_window_a_task_is_awaited_before_the_next_step()
    {
        // One step is enough although the task takes 50 milliseconds, because the step waits for
        // it.
        Host.Run(After(Wait.For(Task.Delay(50)), "done"));
        Host.Step();
        Assert.Equal(["done"], _seen);
    }

    [Fact]
    public void One_whose_owner_rests_has_as_long_to_wait_afterwards_as_before()
    {
        var owner = new SceneObject("Owner").Add<Diary>();
        // Count(20) ends in step 20, in the middle of the rest, so "after" may be noted only once
        // the owner is awake.
        var other = Host.Run(Count(20));
        owner.Run(GuardedAfter(Wait.Seconds(1)));
        owner.Run(After(other, "after"));
        Host.Step(10);
        owner.RestRoutines();
        Host.Step(90);
        Assert.DoesNotContain("went on", _seen);
        Assert.DoesNotContain("after", _seen);

        owner.WakeRoutines();
        // Ten of the 60 steps had passed before the rest, so 50 remain: 49 are not enough, the
        // next one is.
        Host.Step(49);
        Assert.Contains("after", _seen);
        Assert.DoesNotContain("went on", _seen);
        Host.Step();
        Assert.Contains("went on", _seen);
    }

    private IEnumerator Count(int last)
    {
        for (var i = 1; i <= last; i++)
        {
            _seen.Add($"{i}");
            yield return null;
        }
    }

    private IEnumerator After(Wait wait, string note)
    {
        yield return wait;
        _seen.Add(note);
    }

    private static IEnumerator Yield(object inner)
    {
        yield return inner;
    }

    private IEnumerator Guarded() => GuardedAfter(Wait.Seconds(100));

    private IEnumerator GuardedAfter(Wait wait)
    {
        try
        {
            yield return wait;
            _seen.Add("went on");
        }
        finally
        {
            _seen.Add("finally");
        }
    }

    private IEnumerator StopAllFromInside(Component owner)
    {
        try
        {
            owner.StopRoutines();
            _seen.Add("stretch ends");
            yield return null;
            _seen.Add("never");
        }
        finally
        {
            _seen.Add("finally");
        }
    }

    private static IEnumerator Destroy(SceneObject thing)
    {
        yield return null;
        thing.Destroy();
    }

    private static IEnumerator Fail()
    {
        yield return null;
        throw new InvalidOperationException("broken on purpose");
    }
}
