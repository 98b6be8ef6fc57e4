namespace Zorpa.Engine;

/// <summary>Elements side by side, from left to right.</summary>
public sealed class HorizontalLayout() : LineLayout(direction: 0);
