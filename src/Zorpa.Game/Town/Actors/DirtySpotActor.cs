namespace Zorpa;

/// <summary>A sleepy heap on a spot. Won stages wake it bit by bit.</summary>
public sealed class DirtySpotActor : MyTownActor;
