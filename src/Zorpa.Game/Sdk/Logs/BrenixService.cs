namespace Zorpa.Sdk;

/// <summary>Counts what players do.</summary>
[Later("all but events in a row")]
public sealed class BrenixService : Service, IServiceOfType
{
    internal BrenixService() { }

    public static ServiceType serviceType => ServiceType.ServiceBrenix;

    public override ServiceType type() => serviceType;

    public void trackSequentialEvent(string aSeqValue, string aSeqName) => Borrow<Journal>().Add("brenix", aSeqName, aSeqValue);

    public void flushSequentialEvents() { }
}
