/*
 * Fills a popup from a character's body: the id goes to a holder that shows the figure, and the
 * name and skill go to the texts. SetData ends with the animation and its sound, and OnClose
 * clears the holder.
 */
namespace Zorpa;

/// <summary>A visitor who came again has learned something.</summary>
[Bundleable("Home_GachaLevelUp")]
public sealed partial class HomeGachaLevelUp : BaseUI
{
    private const string APPEAR_ANIM_NAME = "Appear";

    [Authored] private CharacterHolder _characterHolder = null!;
    [Authored] private Text _nameTxt = null!;
    [Authored] private Text _skillDescTxt = null!;
    [Authored] private Text _skillCondTxt = null!;
    [Authored] private SceneObject _normalArrow = null!;
    [Authored] private SceneObject _premiumArrow = null!;

    public void SetData(CharacterBody character, bool isPremium)
    {
        _characterHolder.Show(character.CharacterId);
        _characterHolder.Play("In_Win");
        _nameTxt.Value = character.CharacterData?.Name ?? "";
        // The skill texts come from a component on the body's object, so an id alone wouldn't be
        // enough for this method.
        var skill = character.Object.Need<InGameCharacter>();
        (_skillDescTxt.Value, _skillCondTxt.Value) = (skill.GetSkillDescription(), skill.GetSkillCondition());
        (_normalArrow.IsActive, _premiumArrow.IsActive) = (!isPremium, isPremium);
        PlayAnimation(APPEAR_ANIM_NAME);
        SoundManager.PlaySfx("ui_popup_levelup");
    }

    protected override void OnClose() => _characterHolder.Clear();
}
