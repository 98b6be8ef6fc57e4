/*
 * Brings up what the path-walkers have eaten step by step, in a coroutine that runs on after the
 * action has returned, and then redraws their path.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Path-walkers go back, and give back what they have eaten there.</summary>
public sealed class ReturnPackMan : BaseSkillActionComponent
{
    [SkillKeyProperty] public int CellCount;

    /// <summary>Seconds for the whole way back.</summary>
    [Authored] public float ReturnTime { get; set; }

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (Game.Stage is PackManStageManager stage) Util.Run(Vomit(stage, GetIntKey(caster, nameof(CellCount))));
    }

    public override bool IsException(ISkillCaster caster) =>
        Game.Stage is not PackManStageManager stage || !stage.ExistBubbleInStomach();

    private IEnumerator Vomit(PackManStageManager stage, int count)
    {
        for (var i = 0; i < count; i++)
        {
            SoundManager.PlaySfx("sk_gavri_cough");
            stage.Vomit(1);
            // The total stays ReturnTime whatever the count: 2 seconds over 4 steps wait 0.5 each,
            // also after the last, so the redraw comes at the end.
            yield return Util.WaitForSeconds(ReturnTime / count);
        }
        stage.RedrawEaterPath();
    }
}
