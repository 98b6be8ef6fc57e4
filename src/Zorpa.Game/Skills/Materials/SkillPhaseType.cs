namespace Zorpa;

/// <summary>A skill that changes how the stage runs.</summary>
public enum SkillPhaseType { None, TimeStop }
