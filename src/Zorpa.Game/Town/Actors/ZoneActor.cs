namespace Zorpa;

/// <summary>A part of the town that opens as a whole.</summary>
public sealed class ZoneActor : MyTownActor
{
    public bool IsLock => false;

    public Bounds Bounds => default;
}
