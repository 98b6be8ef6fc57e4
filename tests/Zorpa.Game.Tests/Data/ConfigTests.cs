/*
 * Config reads its values from the entries in EventManager.EventInfo, which Configure replaces as
 * a whole, so entries of an earlier call are gone after the next. The tests cover the time of the
 * daily reset, unreadable values, and the difference between having no configuration and having
 * one that lacks a key.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Content;

namespace Zorpa.Tests;

public sealed class ConfigTests : GameTest
{
    [Theory]
    [InlineData("2030-01-09 18:59", "2030-01-09 19:00")]
    [InlineData("2030-01-09 19:00", "2030-01-09 19:00")]
    [InlineData("2030-01-09 20:00", "2030-01-10 19:00")]
    [InlineData("2030-01-10 02:00", "2030-01-10 19:00")]
    public void A_new_day_begins_at_four_in_Korea(string now, string reset)
    {
        // Four o'clock in Korea is 19:00 UTC on the day before. At exactly 19:00 the reset is that
        // very moment, and an hour later it is the one of the next day.
        Configure(("RESET_TIME", "04:00:00"));
        // Timestamp.FromDateTime accepts nothing but UTC, and a parsed time has no kind yet.
        TimeManager.SetServerTime(Timestamp.FromDateTime(DateTime.SpecifyKind(DateTime.Parse(now), DateTimeKind.Utc)));
        Assert.Equal(DateTime.Parse(reset), Config.RESET_TIME);
    }

    [Theory]
    [InlineData("2147483647:00:00")]
    [InlineData("04:-1:00")]
    [InlineData("soon")]
    public void A_time_that_no_clock_shows_is_the_usual_one(string time)
    {
        Configure(("RESET_TIME", "04:00:00"));
        var usual = Config.RESET_TIME;
        Configure(("RESET_TIME", time));
        // A value that can't be read gives the same reset as 04:00:00, rather than an error or
        // midnight.
        Assert.Equal(usual, Config.RESET_TIME);
    }

    [Fact]
    public void Before_the_server_has_spoken_nothing_is_offered_and_nothing_fails()
    {
        // Nothing has been configured here, so the highest stage is without limit and the counts
        // are 0.
        Assert.Equal((0, 0, int.MaxValue), (Config.CHURROS_SEND_DAILY_LIMIT, Config.INVITE_DEFAULT_REWARD_COUNT, Config.CONFIG_MAX_STAGE_NUMBER));
        Assert.Equal((false, false, ""), (Config.INVITE_ON_OFF, Config.EXTRA_STAGE_OPEN, Config.LOGIN_CONNECT_REWARD));
        Assert.InRange(Config.RESET_TIME, TimeManager.Now, TimeManager.Now.AddDays(1));
    }

    [Fact]
    public void Each_value_is_read_under_its_key()
    {
        Configure(
            ("LOGIN_CONNECT_REWARD", "ruby"), ("LOGIN_CONNECT_REWARD_COUNT", " 5 "), ("INVITE_ON_OFF", "2"),
            ("EXTRA_STAGE_ON_OFF", "01"), ("EXTRA_STAGE_OPEN_LIMIT", "many"));
        // Blanks around a number are ignored, and a 2 turns the invitations on.
        Assert.Equal(("ruby", 5, true), (Config.LOGIN_CONNECT_REWARD, Config.LOGIN_CONNECT_REWARD_COUNT, Config.INVITE_ON_OFF));
        // The text 01 doesn't open the extra stages, while 1 does below. A word in place of a
        // number gives 0, and so does a missing MAX_STAGE_NO once there is a configuration.
        Assert.Equal((false, 0, 0), (Config.EXTRA_STAGE_OPEN, Config.EXTRA_STAGE_OPEN_LIMIT, Config.CONFIG_MAX_STAGE_NUMBER));

        Configure(("EXTRA_STAGE_ON_OFF", "1"), ("MAX_STAGE_NO", "120"), ("INVITE_ON_OFF", "-1"));
        Assert.Equal((true, 120, false), (Config.EXTRA_STAGE_OPEN, Config.CONFIG_MAX_STAGE_NUMBER, Config.INVITE_ON_OFF));
    }

    private static void Configure(params (string Key, string Value)[] entries) => EventManager.EventInfo = new PBContentResponse
    {
        GameConfig = new PBGameConfig { Entry = { entries.Select(entry => new PBGameConfigEntry { Key = entry.Key, Value = entry.Value }) } },
    };
}
