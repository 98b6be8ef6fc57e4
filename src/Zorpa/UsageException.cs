namespace Zorpa;

/// <summary>The program was called in a way it does not understand; the message says what would be right.</summary>
internal sealed class UsageException(string message) : Exception(message);
