using System.Collections;

namespace Zorpa;

/// <summary>The board of a preview pops nothing by itself. This does, once, for the cells that have changed.</summary>
public class BrumiSkillPop : SkillPreviewComponent
{
    public override IEnumerator DoAction(ISkillCaster caster, params object?[] args)
    {
        foreach (var group in Game.Grid.GetPopListListByTargetCellList([.. Game.Grid.ChangedCellList]))
            Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(Bubble.POP_DELAY, group, PopType.Matching3));
        yield return null;
    }
}
