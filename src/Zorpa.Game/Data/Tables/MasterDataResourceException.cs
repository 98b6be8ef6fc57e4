namespace Zorpa;

/// <summary>A row that names a resource which isn't there.</summary>
public sealed class MasterDataResourceException(string message) : Exception(message);
