/*
 * Leads the player to the character button of HomeBtnMenu; the press opens HomeCharacterList
 * directly.
 */
namespace Zorpa;

/// <summary>To the visitors.</summary>
public sealed class CharBtnClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeBtnMenu>("Character");

    protected override void Press() => UIManager.ShowUI<HomeCharacterList>();
}
