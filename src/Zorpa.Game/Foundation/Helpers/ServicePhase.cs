/*
 * Three phases in rising order; an unset value reads as ServiceAlpha.
 */
namespace Zorpa;

public enum ServicePhase { ServiceAlpha, ServiceBeta, ServiceRelease }
