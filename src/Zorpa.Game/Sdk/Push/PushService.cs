namespace Zorpa.Sdk;

/// <summary>Messages that reach the player while the game is away.</summary>
[Later("messages")]
public sealed class PushService : Service, IServiceOfType
{
    internal PushService() { }

    public static ServiceType serviceType => ServiceType.ServicePush;

    public override ServiceType type() => serviceType;
}
