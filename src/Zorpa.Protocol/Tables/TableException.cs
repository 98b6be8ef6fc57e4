namespace Zorpa;

/// <summary>A table that can't be read, with the row and column to mend.</summary>
public sealed class TableException(string message, Exception? cause = null) : Exception(message, cause);
