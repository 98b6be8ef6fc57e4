/*
 * Follows a countdown of ten seconds from before it is seen until it hides itself. Appear and
 * StartTimer are both called first, then time is moved to just before and just after each change.
 */
namespace Zorpa.Tests;

public sealed class InGameSkillTimerTests : GameTest
{
    [Fact]
    public void It_counts_down_shakes_in_the_end_and_goes()
    {
        SampleGame.Begin();
        var timer = InGameSkillTimer.Make()!;
        var number = timer.Object.FindNamed("Count", withInactive: true)!.Need<Text>();
        var shake = timer.Object.FindNamed("Shake", withInactive: true)!.Need<Animator>();
        timer.Appear(10);
        timer.StartTimer(10);
        // The number is already set, but nothing is visible until time moves.
        Assert.Equal(("10", false), (number.Value, timer.Object.IsActive));
        Wait(6.9f);
        // 6.9 seconds are gone and 3.1 are left, which is shown rounded up as 4. At 2.9 it says 3
        // and the shaking begins.
        Assert.Equal(("4", true, false), (number.Value, timer.Object.IsActive, shake.IsEnabled));
        Wait(0.2f);
        Assert.Equal(("3", true), (number.Value, shake.IsEnabled));
        Wait(3);
        // At 10.1 seconds the 0 is still seen for a moment; by 10.4 the timer has gone.
        Assert.Equal(("0", true), (number.Value, timer.Object.IsActive));
        Wait(0.3f);
        Assert.False(timer.Object.IsActive);
    }

    /// <summary>
    /// A part of a step is cut off, so the checks keep some distance from the moments of change.
    /// </summary>
    private void Wait(float seconds) => Host.Step((int)(seconds * Clock.StepsPerSecond));
}
