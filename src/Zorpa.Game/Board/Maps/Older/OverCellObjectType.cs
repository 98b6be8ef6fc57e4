namespace Zorpa;

/// <summary>What could lie over cells before <see cref="OnCellObjectType"/>, which kept these numbers.</summary>
public enum OverCellObjectType { NONE, Leaf }
