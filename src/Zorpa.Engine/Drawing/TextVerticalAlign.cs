namespace Zorpa.Engine;

/// <summary>Where lines stand in an area that is higher than they are.</summary>
public enum TextVerticalAlign { Top, Middle, Bottom }
