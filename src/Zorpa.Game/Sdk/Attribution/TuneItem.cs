namespace Zorpa;

/// <summary>What an event was about.</summary>
public sealed record TuneItem(string Name, int Quantity);
