/*
 * Leaves the cell's bubbles, layers and attached objects as they are, and answers no to both
 * questions about skill targets whatever lies here, so these calls can come in any order.
 */
namespace Zorpa;

public partial class Cell
{
    public void PullUpToSelectLayer() { }

    public void PlaySelectItemAnim() { }

    public void RestoreDefaultAnim() { }

    public void RestoreDefaultAnimExceptFirst() { }

    public void RestoreDefaultAnimTutorial() { }

    public void ResetSelectLayer() { }

    public void PullUpToTutorial() { }

    public void RestoreTutorial() { }

    public void SelectCellBySkill(float animTime) { }

    public bool IsSkillTarget() => false;

    public bool IsSkillTargetInOnCell() => false;

    public void UseSkill(SkillUseType useType, float delayTime) { }

    public void UseSkillInOnCell(SkillUseType useType, float delayTime) { }
}
