/*
 * Lends services by their type once Startup is initialized. Every lookup ends in
 * getService(ServiceType), which asks IsReady, finds the maker in All and runs it; the generic
 * forms only choose the type and cast the result. Neither the manager nor the services made here
 * are kept, so each call gives new objects.
 */
namespace Zorpa.Sdk;

/// <summary>The one way to the platform's services. There are none before it has started.</summary>
public sealed class ServiceManager : PlatformObject
{
    /// <summary>
    /// Holds makers and not services, so nothing is built until it is asked for. A second entry
    /// with the same key would silently replace the first.
    /// </summary>
    private static readonly Dictionary<ServiceType, Func<Service>> All = new()
    {
        [WUQNoticeService.serviceType] = () => new WUQNoticeService(),
        [BillingService.serviceType] = () => new BillingService(),
        [GraphService.serviceType] = () => new GraphService(),
        [BrenixService.serviceType] = () => new BrenixService(),
        [PushService.serviceType] = () => new PushService(),
        [VulmService.serviceType] = () => new VulmService(),
    };

    private ServiceManager() { }

    public static ServiceManager getInstance() => new();

    public ServiceType[] availableServices() => IsReady ? [.. All.Keys] : [];

    /// <summary>
    /// Null has two meanings: the platform hasn't started, or the type has no entry in All.
    /// </summary>
    public Service? getService(ServiceType type) => IsReady && All.TryGetValue(type, out var lend) ? lend() : null;

    /// <summary>
    /// Takes the type from the class itself, so the caller can't pair a class with the wrong type.
    /// </summary>
    public T? getService<T>() where T : Service, IServiceOfType => getService<T>(T.serviceType);

    /// <summary>Null for a service of another class, too.</summary>
    public T? getService<T>(ServiceType type) where T : Service => getService(type) as T;

    /// <summary>
    /// Asked anew at each call, so a manager fetched before the start works after it.
    /// </summary>
    private bool IsReady => Borrow<Startup>().IsInitialized;
}
