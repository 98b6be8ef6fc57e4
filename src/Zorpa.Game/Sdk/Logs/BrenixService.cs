namespace Zorpa.Sdk;

/// <summary>Counts what players do.</summary>
[Later("events")]
public sealed class BrenixService : Service, IServiceOfType
{
    internal BrenixService() { }

    public static ServiceType serviceType => ServiceType.ServiceBrenix;

    public override ServiceType type() => serviceType;
}
