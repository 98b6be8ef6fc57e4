namespace Zorpa;

/// <summary>The kind of an object that lies on cells. Stage maps hold these numbers.</summary>
public enum OnCellObjectType { NONE, Leaf, Slime, Spider, Bingo, SpiderTest, Boss }
