using System.Globalization;
using System.Runtime.CompilerServices;

namespace Zorpa;

/// <summary>What the server configures for everybody. Until it is known, limits are 0 and switches off.</summary>
public static class Config
{
    private static readonly TimeSpan UsualResetTime = TimeSpan.FromHours(4);

    /// <summary>The item for the first login with an account.</summary>
    public static string LOGIN_CONNECT_REWARD => Text();
    public static int LOGIN_CONNECT_REWARD_COUNT => Number();

    /// <summary>The next moment at which a new day begins, in UTC. It is told as a time of day in Korea.</summary>
    public static DateTime RESET_TIME
    {
        get
        {
            var now = TimeManager.Now + TimeManager.Korea;
            var reset = now.Date + TimeOfDay(Text());
            return (reset < now ? reset.AddDays(1) : reset) - TimeManager.Korea;
        }
    }

    // How often a day allows it.
    public static int CHURROS_SEND_DAILY_LIMIT => Number();
    public static int FRIEND_INVITE_DAILY_LIMIT => Number();
    public static int CHURROS_ASK_DAILY_LIMIT => Number();

    public static int RECOMMEND_FRIEND_MAX => Number();
    public static string FRIEND_INVITE_RESET_DAY => Text();
    public static string INVITE_DEFAULT_REWARD => Text();
    public static int INVITE_DEFAULT_REWARD_COUNT => Number();
    public static bool INVITE_ON_OFF => Number() > 0;

    public static bool EXTRA_STAGE_OPEN => Text("EXTRA_STAGE_ON_OFF") == "1";
    public static int EXTRA_STAGE_GROUP_OPEN_COUNT => Number();
    public static int EXTRA_STAGE_GROUP_OPEN_MEDAL => Number();
    public static int EXTRA_STAGE_OPEN_LIMIT => Number();

    /// <summary>The last main stage there is; without a configuration nobody has reached it.</summary>
    public static int CONFIG_MAX_STAGE_NUMBER => Text("MAX_STAGE_NO") == "" ? int.MaxValue : Number("MAX_STAGE_NO");

    // The getters are named like the server's keys.

    private static string Text([CallerMemberName] string key = "") => EventManager.Config(key);

    private static int Number([CallerMemberName] string key = "") => ToNumber(Text(key)) ?? 0;

    private static int? ToNumber(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>"04:00:00"</summary>
    private static TimeSpan TimeOfDay(string text) =>
        text.Split(':').Select(ToNumber).ToArray() is [int hours and >= 0 and <= 24, int minutes and >= 0 and < 60, int seconds and >= 0 and < 60, ..]
            ? new TimeSpan(hours, minutes, seconds)
            : UsualResetTime;
}
