namespace Zorpa;

/// <summary>Where a <see cref="CharacterBody"/> is; None for screens.</summary>
public enum CharacterSetType { None, Home, InGame }
