using PB.Content;

namespace Zorpa.Backend;

/// <summary>The numbers that the game takes from its server.</summary>
internal static class GameConfig
{
    /// <summary>For linking an account.</summary>
    public static (string Item, int Count) LinkReward => ("ruby", 20);

    public static PBGameConfig Create(int lastStage)
    {
        var config = new PBGameConfig();
        foreach (var (key, value) in Values(lastStage)) config.Entry.Add(new PBGameConfigEntry { Key = key, Value = value });
        return config;
    }

    private static IEnumerable<(string Key, string Value)> Values(int lastStage) =>
    [
        ("MAX_STAGE_NO", $"{lastStage}"),
        ("CHURROS_REGEN_MINUTE", $"{Player.MinutesToRegenerate}"),
        // In Korea's time.
        ("RESET_TIME", "04:00:00"),

        ("CHURROS_SEND_DAILY_LIMIT", "20"),
        ("CHURROS_ASK_DAILY_LIMIT", "20"),

        ("INVITE_ON_OFF", "1"),
        ("INVITE_DEFAULT_REWARD", "churros"),
        ("INVITE_DEFAULT_REWARD_COUNT", "1"),
        ("FRIEND_INVITE_DAILY_LIMIT", "20"),
        ("FRIEND_INVITE_RESET_DAY", "30"),
        ("RECOMMEND_FRIEND_MAX", "10"),

        ("LOGIN_CONNECT_REWARD", LinkReward.Item),
        ("LOGIN_CONNECT_REWARD_COUNT", $"{LinkReward.Count}"),
        ("FACEBOOK_ON_OFF", "1"),

        // They open when there are maps for them.
        ("EXTRA_STAGE_ON_OFF", "0"),
        ("EXTRA_STAGE_GROUP_OPEN_COUNT", "1"),
        ("EXTRA_STAGE_GROUP_OPEN_MEDAL", "0"),
        ("EXTRA_STAGE_OPEN_LIMIT", "0"),
    ];
}
