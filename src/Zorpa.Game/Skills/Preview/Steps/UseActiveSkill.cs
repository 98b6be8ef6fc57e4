namespace Zorpa;

/// <summary>The visitor casts its skill. The phase in which that happens waits for the end of the skill.</summary>
public class UseActiveSkill : SkillPreviewComponent
{
    protected override void Act() => Game.Character.UseCharacterSkillOnSkillPreview();
}
