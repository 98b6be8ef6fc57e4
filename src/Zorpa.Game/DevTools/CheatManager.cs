namespace Zorpa;

/// <summary>Marks an object that belongs to the developers' commands.</summary>
public sealed class CheatManager : Component;
