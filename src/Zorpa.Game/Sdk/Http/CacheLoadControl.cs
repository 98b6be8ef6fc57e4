namespace Zorpa.Sdk;

/// <summary>Whether an earlier reply may stand in for a new one.</summary>
public enum CacheLoadControl { AlwaysNetwork, PreferNetwork, PreferCache, AlwaysCache }
