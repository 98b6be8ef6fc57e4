namespace Zorpa;

/// <summary>What happens in the preview of a skill.</summary>
[Later("the lists of steps")]
public class SkillPreviewMaterial;
