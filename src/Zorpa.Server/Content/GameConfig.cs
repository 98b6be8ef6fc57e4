using PB.Content;

namespace Zorpa.Backend;

/// <summary>The numbers that the game takes from its server.</summary>
internal static class GameConfig
{
    /// <summary>How many churros a day allows to send and to ask for, and how many friends to invite.</summary>
    public const int Sends = 20, Requests = 20, Invitations = 20;

    /// <summary>So long does an invitation last before the same friend can be invited again.</summary>
    public const int DaysOfInvitation = 30;

    public const int MostRecommended = 10;

    /// <summary>For linking an account.</summary>
    public static (string Item, int Count) LinkReward => ("ruby", 20);

    /// <summary>For each invitation.</summary>
    public static (string Item, int Count) InviteReward => ("churros", 1);

    /// <param name="challenges">How many can be opened; 0 while there are none for the player.</param>
    public static PBGameConfig Create(int lastStage, int challenges)
    {
        var config = new PBGameConfig();
        foreach (var (key, value) in Values(lastStage, challenges)) config.Entry.Add(new PBGameConfigEntry { Key = key, Value = value });
        return config;
    }

    private static IEnumerable<(string Key, string Value)> Values(int lastStage, int challenges) =>
    [
        ("MAX_STAGE_NO", $"{lastStage}"),
        ("CHURROS_REGEN_MINUTE", $"{Player.MinutesToRegenerate}"),
        // In Korea's time.
        ("RESET_TIME", $"{GameDay.Reset}"),

        ("CHURROS_SEND_DAILY_LIMIT", $"{Sends}"),
        ("CHURROS_ASK_DAILY_LIMIT", $"{Requests}"),

        ("INVITE_ON_OFF", "1"),
        ("INVITE_DEFAULT_REWARD", InviteReward.Item),
        ("INVITE_DEFAULT_REWARD_COUNT", $"{InviteReward.Count}"),
        ("FRIEND_INVITE_DAILY_LIMIT", $"{Invitations}"),
        ("FRIEND_INVITE_RESET_DAY", $"{DaysOfInvitation}"),
        ("RECOMMEND_FRIEND_MAX", $"{MostRecommended}"),

        ("LOGIN_CONNECT_REWARD", LinkReward.Item),
        ("LOGIN_CONNECT_REWARD_COUNT", $"{LinkReward.Count}"),
        ("FACEBOOK_ON_OFF", "1"),

        ("EXTRA_STAGE_ON_OFF", challenges > 0 ? "1" : "0"),
        ("EXTRA_STAGE_GROUP_OPEN_COUNT", "1"),
        ("EXTRA_STAGE_GROUP_OPEN_MEDAL", "0"),
        ("EXTRA_STAGE_OPEN_LIMIT", $"{challenges}"),
    ];
}
