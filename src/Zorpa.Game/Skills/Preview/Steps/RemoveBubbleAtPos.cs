using System.Collections;

namespace Zorpa;

/// <summary>The topmost bubble of each of these cells is gone.</summary>
public class RemoveBubbleAtPos : SkillPreviewComponent
{
    [Authored] public List<Pos3> RemoveList { get; set; } = [];

    public override IEnumerator DoAction(ISkillCaster caster, params object?[] args)
    {
        foreach (var place in RemoveList) Game.Grid.PickBubbleAt(place)?.RemoveSelf(0);
        yield return null;
    }
}
