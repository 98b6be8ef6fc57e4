namespace Zorpa.Sdk;

/// <summary>The log for the people who look after the game.</summary>
[Later("all but the entries")]
public sealed class VulmService : Service, IServiceOfType
{
    internal VulmService() { }

    public static ServiceType serviceType => ServiceType.ServiceVulm;

    public override ServiceType type() => serviceType;

    public bool sendVulmLog(VulmServiceLogType logType, string stabilityValue, string errorCode, string message, string location)
    {
        Borrow<Journal>().Add("vulm", $"{logType}", stabilityValue, errorCode, message, location);
        return true;
    }
}
