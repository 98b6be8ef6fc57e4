/*
 * Holds the script of a preview as one list of steps for each phase, filled in by authoring.
 * SkillPreviewShooter picks the list of the phase it has reached and runs the steps in it. The
 * lists of the turns and those of the skill are kept apart, and the shooter ends a different cycle
 * after each kind.
 */
namespace Zorpa;

/// <summary>What happens in a preview, phase by phase. The steps of a list follow one another, except those before the start.</summary>
public class SkillPreviewMaterial
{
    [Authored] public List<SkillPreviewComponent> ReadyToGameStart { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> GameStart { get; set; } = [];

    [Authored] public List<SkillPreviewComponent> Ready { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> WaitForFire { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> Fire { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> ArriveBubble { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> Pop { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> PostPop { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> CheckSkill { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> ReadyToNextTurn { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> EndTurn { get; set; } = [];

    /// <summary>
    /// GameSteps leaves out this list and the four below it. The shooter calls Init only through
    /// GameSteps, so a step that stands in none but these lists gets no Init.
    /// </summary>
    [Authored] public List<SkillPreviewComponent> ReadyForSkill { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> UseSkill { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> PopSkill { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> PostPopSkill { get; set; } = [];
    [Authored] public List<SkillPreviewComponent> EndSkill { get; set; } = [];

    /// <summary>Every step of the turns, in the order of their phases.</summary>
    public IEnumerable<SkillPreviewComponent> GameSteps =>
    [
        .. ReadyToGameStart, .. GameStart, .. Ready, .. WaitForFire, .. Fire, .. ArriveBubble, .. Pop, .. PostPop, .. CheckSkill,
        .. ReadyToNextTurn, .. EndTurn,
    ];
}
