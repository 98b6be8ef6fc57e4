/*
 * Checks the named, repeating Timer and the TimeLog stopwatch, both driven by the host's steps at
 * 60 a second.
 */
namespace Zorpa.Tests;

public sealed class TimerTests : GameTest
{
    private readonly List<string> _called = [];

    [Fact]
    public void A_timer_repeats_until_its_name_is_taken_or_stopped()
    {
        var timer = new SceneObject("TimerHandler").Add<Timer>();
        timer.TimerStart("count", 0.5f, () => _called.Add("replaced"));
        Host.Step(18);
        // Taking the name again at step 18 drops the first action, due at step 30, and starts a
        // new half second, so the call comes at step 48. The second call, at step 78, stops the
        // timer from within its own action.
        timer.TimerStart("count", 0.5f, () =>
        {
            _called.Add("called");
            if (_called.Count == 2) timer.Stop("count");
        });
        timer.TimerStart("other", 2, () => _called.Add("never"));
        Host.Step(29);
        Assert.Empty(_called);
        Host.Step();
        Assert.Equal(["called"], _called);
        Host.Step(60);
        Assert.Equal(["called", "called"], _called);

        // "other" would be due at step 138, and this is step 108.
        timer.StopAll();
        Host.Step(120);
        Assert.Equal(2, _called.Count);
    }

    [Fact]
    public void A_stopwatch_tells_nothing_before_it_has_ended()
    {
        TimeLog.Begin("load");
        Host.Step(90);
        Assert.Equal((0, ""), (TimeLog.GetElpasedSeconds("load"), TimeLog.GetLog("load")));
        TimeLog.End("load");
        Assert.Matches(@"^load\nelapsed=1\.500\nbegin=\d\d:\d\d:\d\d\.\d{3}\nend=\d\d:\d\d:\d\d\.\d{3}$", TimeLog.GetLog("load"));
    }
}
