namespace Zorpa.Sdk;

/// <summary>The player's friends at whoever the player signed in with.</summary>
[Later("friends")]
public sealed class GraphService : Service, IServiceOfType
{
    internal GraphService() { }

    public static ServiceType serviceType => ServiceType.ServiceGraph;

    public override ServiceType type() => serviceType;

    public T? getGraphInterface<T>() where T : class => null;
}
