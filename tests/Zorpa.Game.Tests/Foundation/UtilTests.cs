/*
 * Checks the static helpers of Util: delayed actions, shared waits, routines that run outside any
 * object of the test, and the text for file sizes. Actions note their names in _called, so its
 * content shows what ran and in which order.
 */
using System.Collections;

namespace Zorpa.Tests;

public sealed class UtilTests : GameTest
{
    private readonly List<string> _called = [];

    [Fact]
    public void Delayed_actions_come_in_game_time_but_never_at_once()
    {
        Util.DelayedAction(() => _called.Add("now"), 0);
        Util.DelayedActionWithObj(name => _called.Add($"{name}"), "later", 0.5f);
        Assert.Empty(_called);
        Host.Step();
        Assert.Equal(["now"], _called);

        // At scale 0 the 60 steps add no game time. One step before and 28 after make 29 of the 30
        // that half a second needs, and two more bring the action.
        Host.Clock.Scale = 0;
        Host.Step(60);
        Host.Clock.Scale = 1;
        Host.Step(28);
        Assert.Single(_called);
        Host.Step(2);
        Assert.Equal(["now", "later"], _called);
    }

    /// <summary>Each flight takes its own time, and stage after stage they would pile up.</summary>
    [Fact]
    public void Waits_are_shared_however_many_lengths_are_asked_for()
    {
        var waits = Enumerable.Range(0, 10_000).Select(i => Util.WaitForSeconds(1 + i / 10_000f)).ToHashSet();
        // Lengths are cut to whole steps: 1 s is 60 steps and 1.9999 s nearly 120, which leaves 60
        // or 61 different waits, depending on the rounding.
        Assert.InRange(waits.Count, 60, 61);
        Assert.Contains(Util.WaitForSeconds(1.5f), waits);
        Assert.DoesNotContain(Util.WaitForSeconds(0.5f), waits);
    }

    [Fact]
    public void Loose_work_ends_with_its_scene_and_when_all_of_it_is_stopped()
    {
        Util.DelayedAction(() => _called.Add("of the old scene"), 0.1f);
        Host.Scenes.Enter("Next", []);
        Util.DelayedAction(() => _called.Add("stopped"), 0.1f);
        Util.Instance.StopRoutines();
        // StopRoutines ends only what is already running; work begun afterwards goes on.
        Util.DelayedAction(() => _called.Add("of this scene"), 0.1f);
        Host.Step(20);
        Assert.Equal(["of this scene"], _called);
    }

    [Fact]
    public void A_routine_is_stopped_by_its_handle_or_its_steps_and_followed_by_an_action()
    {
        var steps = Count("by steps");
        Util.Run(steps);
        var handle = Util.Run(Count("by handle"));
        Util.Run(Count("whole"), () => _called.Add("after"));
        Util.Stop(steps);
        Util.Stop(handle);
        Host.Step(3);
        Assert.Equal(["whole", "after"], _called);

        Host.Scenes.Enter("Next", []);
        Util.Stop(handle);
        Util.Stop(steps);
        // Stopping routines of a scene that is gone must not make a new Util.
        Assert.False(Util.HasInstance());

        IEnumerator Count(string name)
        {
            // Waiting a step before noting the name leaves time to stop the routine first.
            yield return null;
            _called.Add(name);
        }
    }

    [Theory]
    [InlineData(0, "0")]
    [InlineData(1023, "1,023 B")]
    [InlineData(1536, "1.5 kB")]
    [InlineData(5.0 * 1024 * 1024, "5 MB")]
    [InlineData(3e18, "2,728,484 TB")]
    public void File_sizes_are_readable(double bytes, string text) => Assert.Equal(text, Util.ReadableFileSize(bytes));
}
