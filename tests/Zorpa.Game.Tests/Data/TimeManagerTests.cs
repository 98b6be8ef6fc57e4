/*
 * Checks the game's clock, the text for time items and the repeating timers of TimeManager. Time
 * passes only through Host, by Sleep or by Step, which makes the expected values exact. Timers are
 * held by name, and a callback comes once in 30 steps.
 */
using Google.Protobuf.WellKnownTypes;

namespace Zorpa.Tests;

public sealed class TimeManagerTests : PlayerTest
{
    private int _calls;

    [Fact]
    public void The_server_tells_what_time_it_is()
    {
        var device = Host.Clock.UtcNow;
        Assert.Equal(device.DateTime, TimeManager.Now);

        // The 700 milliseconds are dropped, so the clock is ahead by 10 whole seconds, and a null
        // time afterwards changes nothing.
        TimeManager.SetServerTime(Timestamp.FromDateTimeOffset(device.AddSeconds(10).AddMilliseconds(700)));
        TimeManager.SetServerTime(null);
        Assert.Equal(device.DateTime.AddSeconds(10), TimeManager.Now);
        Sleep(TimeSpan.FromHours(1));
        Assert.Equal(Host.Clock.UtcNow.AddSeconds(10).ToUnixTimeMilliseconds(), Now);
    }

    /// <summary>
    /// Up to 60:00 the text is minutes and seconds; from 3601 seconds on it is hours and minutes,
    /// so 7260 seconds read 02:01.
    /// </summary>
    [Theory]
    [InlineData(90_500, "01:30")]
    [InlineData(3_600_500, "60:00")]
    [InlineData(3_601_000, "01:00")]
    [InlineData(7_260_000, "02:01")]
    [InlineData(0, "00:00")]
    [InlineData(-500, "00:00")]
    [InlineData(-86_400_000, "00:00")]
    public void What_is_left_of_a_time_item_can_be_read(int milliseconds, string text)
    {
        Player.Inventory.SetItem("churros_time", Now + milliseconds);
        Assert.Equal((text, milliseconds > 0), (TimeManager.GetRemainItemTime("churros_time"), TimeManager.IsTimeItemEnabled("churros_time")));
    }

    [Fact]
    public void A_timer_that_is_set_again_begins_anew()
    {
        TimeManager.SetTimer("Heart", () => Assert.Fail("This one was replaced."));
        Host.Step(18);
        TimeManager.SetTimer("Heart", () => _calls++);
        // 29 steps after the replacement nothing has come; had the earlier 18 counted, 47 steps
        // would have been enough. 29 + 61 = 90 steps make three calls.
        Host.Step(29);
        Assert.Equal(0, _calls);
        Host.Step(61);
        Assert.Equal(3, _calls);
    }

    [Fact]
    public void Timers_outlive_scenes_until_they_are_removed()
    {
        // It removes itself while the timers are being run, and "Heart" must still get both its
        // calls: 1 + 2 × 10 = 21.
        TimeManager.SetTimer("once", () =>
        {
            _calls++;
            TimeManager.RemoveTime("once");
        });
        TimeManager.SetTimer("Heart", () => _calls += 10);
        Host.Scenes.Enter("HomeScene", []);
        Host.Step(61);
        Assert.Equal(21, _calls);

        TimeManager.RemoveAllTimer();
        Host.Step(61);
        Assert.Equal(21, _calls);
    }
}
