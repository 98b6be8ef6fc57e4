namespace Zorpa;

/// <summary>Two maps of the town: the places, and the ways between them.</summary>
public enum PolyMapType { Building, Road }
