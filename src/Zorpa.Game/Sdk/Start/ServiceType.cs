/*
 * Numbers the services for lookups in ServiceManager, which gives null for a value without an
 * entry there.
 */
namespace Zorpa.Sdk;

public enum ServiceType
{
    /// <summary>
    /// As 0, this is also what an unset ServiceType holds.
    /// </summary>
    ServiceTypeUnknow = 0,
    ServiceAuth = 1,
    /// <summary>Notices.</summary>
    ServiceQJV = 3,
    ServiceBilling = 4,
    ServiceGraph = 5,
    ServiceBrenix = 6,
    ServiceRanking = 7,
    ServicePush = 8,
    ServiceVulm = 9,
    ServiceInGameNotice = 10,
}
