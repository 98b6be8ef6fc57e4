namespace Zorpa.Engine;

/// <summary>Elements below each other, from top to bottom.</summary>
public sealed class VerticalLayout() : LineLayout(direction: 1);
