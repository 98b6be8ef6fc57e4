namespace Zorpa.Sdk;

/// <summary>What the server's people have to say to all players.</summary>
[Later("notices")]
public sealed class WUQNoticeService : Service, IServiceOfType
{
    internal WUQNoticeService() { }

    public static ServiceType serviceType => ServiceType.ServiceQJV;

    public override ServiceType type() => serviceType;
}
