namespace Zorpa.Sdk;

/// <summary>The log for the people who look after the game.</summary>
[Later("the log")]
public sealed class VulmService : Service, IServiceOfType
{
    internal VulmService() { }

    public static ServiceType serviceType => ServiceType.ServiceVulm;

    public override ServiceType type() => serviceType;
}
