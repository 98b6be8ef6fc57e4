namespace Zorpa.Sdk;

/// <summary>The log for the people who look after the game: logs/game.log beside the player's settings.</summary>
public sealed class VulmService : Service, IServiceOfType
{
    internal VulmService() { }

    public static ServiceType serviceType => ServiceType.ServiceVulm;

    public override ServiceType type() => serviceType;

    /// <summary>No part of it may hold a token.</summary>
    /// <param name="stabilityValue">The game's name there.</param>
    public bool sendVulmLog(VulmServiceLogType logType, string stabilityValue, string errorCode, string message, string location)
    {
        var level = $"{logType}".Replace("VulmServiceLog", "", StringComparison.Ordinal);
        Borrow<Journal>().Add("game", level, stabilityValue, errorCode, message, location);
        return true;
    }

    /// <inheritdoc cref="WUQNoticeService.setDebugLevel"/>
    public void setDebugLevel(DebugLevel level) { }
}
