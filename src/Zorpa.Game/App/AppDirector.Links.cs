namespace Zorpa;

/// <summary>Where the game and the messenger can be got, and by which name the store knows the game.</summary>
public sealed partial class AppDirector
{
    public const string CPID = "ZORPA_GG";

    /// <summary>Adds the game to somebody's friends in the messenger.</summary>
    public static string VESSAInviteFriendURL { get; } = BuildSetting.Read("MessengerInvitation");

    /// <summary>Empty where the messenger is in no store.</summary>
    public static string VESSAMarketAppLinkAndroid { get; } = BuildSetting.Read("MessengerStorePage");

    /// <summary>Of the game, as the server's people told it last.</summary>
    public static string LatestVersion { get => Shared.LatestVersion; set => Shared.LatestVersion = value; }

    /// <inheritdoc cref="LatestVersion"/>
    public static string MarketAppLink { get => Shared.MarketAppLink; set => Shared.MarketAppLink = value; }

    /// <inheritdoc cref="LatestVersion"/>
    public static string MarketBrowserLink { get => Shared.MarketBrowserLink; set => Shared.MarketBrowserLink = value; }
}
