namespace Zorpa;

/// <summary>How a skill shows the cells that it has chosen: together, one after another, or quarter by quarter.</summary>
public enum RemoveSkillType { Once, Sequence, Quarter }
