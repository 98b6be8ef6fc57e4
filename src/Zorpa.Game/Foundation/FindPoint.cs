namespace Zorpa;

/// <summary>Marks a named point of a figure.</summary>
public sealed class FindPoint : Component
{
    [Authored] public FindPointType Type { get; set; }
}
