namespace Zorpa;

/// <summary>A table whose rows can't be read or share a key.</summary>
public sealed class MasterDataLoadException(string message) : Exception(message);
