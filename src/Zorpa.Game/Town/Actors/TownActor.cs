namespace Zorpa;

/// <summary>The picture of a town, with its zones.</summary>
public sealed class TownActor : MyTownActor;
