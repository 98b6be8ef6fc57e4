namespace Zorpa.Engine;

/// <summary>Everything below its object is drawn together, as one thing in the order of the world.</summary>
public sealed class SortingGroup : Component
{
    [Authored] public string DrawingLayer { get; set; } = "Default";
    [Authored] public int Order { get; set; }
}
