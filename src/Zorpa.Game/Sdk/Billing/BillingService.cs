namespace Zorpa.Sdk;

/// <summary>The store: what its products cost, and buying them.</summary>
[Later("the store")]
public sealed class BillingService : Service, IServiceOfType
{
    internal BillingService() { }

    public static ServiceType serviceType => ServiceType.ServiceBilling;

    public override ServiceType type() => serviceType;
}
