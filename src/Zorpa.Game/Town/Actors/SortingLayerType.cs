namespace Zorpa;

/// <summary>How far something is raised. The names stand before those of the drawing layers.</summary>
public enum SortingLayerType { None, High, Tutorial }
