namespace Zorpa;

/// <summary>The reply of calls whose answer nobody reads.</summary>
public sealed class NoResponse : Message;
