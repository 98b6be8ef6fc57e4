namespace Zorpa.Sdk;

/// <summary>A service that can be asked for by its class alone.</summary>
public interface IServiceOfType
{
    static abstract ServiceType serviceType { get; }
}
