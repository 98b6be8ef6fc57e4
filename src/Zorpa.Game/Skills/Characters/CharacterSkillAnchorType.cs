namespace Zorpa;

/// <summary>Beside what a part of a skill's show belongs.</summary>
public enum CharacterSkillAnchorType { CHARACTER, TOP, CENTER_CELL }
