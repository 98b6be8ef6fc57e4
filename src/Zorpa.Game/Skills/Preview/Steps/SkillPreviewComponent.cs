using System.Collections;

namespace Zorpa;

/// <summary>Something that happens in a preview. One object may stand in several lists, and keeps what it knows.</summary>
public abstract class SkillPreviewComponent
{
    protected static SkillPreviewGameStageManager? Board => Game.Stage as SkillPreviewGameStageManager;

    protected static Cell? Eater => Game.Instance is SkillPreviewGame ? Game.Grid.GetCellList().Find(cell => cell.BubbleType == BubbleType.PackMan) : null;

    public virtual IEnumerator DoAction(ISkillCaster caster, params object?[] args)
    {
        Act();
        yield break;
    }

    /// <summary>Another preview begins.</summary>
    public virtual void Init() { }

    /// <summary>For a step that takes no time.</summary>
    protected virtual void Act() { }
}
