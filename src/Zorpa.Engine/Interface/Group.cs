namespace Zorpa.Engine;

/// <summary>Fades and tints everything below its object, and decides whether touches reach it.</summary>
public sealed class Group : Component
{
    [Authored] public float Alpha { get; set; } = 1;

    /// <summary>What it does to the colours alone.</summary>
    [Authored] public Colour Tint { get; set; } = Colour.White;

    /// <summary>False: what is below does not react, but still covers what lies behind.</summary>
    [Authored] public bool IsInteractive { get; set; } = true;

    /// <summary>False: touches pass through to what lies behind.</summary>
    [Authored] public bool CatchesTouches { get; set; } = true;
}
