namespace Zorpa;

/// <summary>A row that names a row of another table which isn't there.</summary>
public sealed class MasterDataTableException(string message) : Exception(message);
