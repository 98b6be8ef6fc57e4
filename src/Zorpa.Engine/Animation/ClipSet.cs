namespace Zorpa.Engine;

/// <summary>Clips by state name. Several rigs share one set.</summary>
public sealed class ClipSet
{
    public required string Name { get; init; }
}
