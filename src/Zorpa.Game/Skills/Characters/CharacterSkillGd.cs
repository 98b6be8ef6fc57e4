namespace Zorpa;

/// <summary>Names what a character shows in the preview of its skill.</summary>
public sealed class CharacterSkillGd : Component
{
    [Authored] public string PreviewMapName { get; set; } = "";
    [Authored] public string PreviewMaterialName { get; set; } = "";
}
