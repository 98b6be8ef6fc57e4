namespace Zorpa;

/// <summary>What can be used while a stage is played.</summary>
public enum InGameItemType { CHANGE, HAMMER, BIG_HAMMER }
