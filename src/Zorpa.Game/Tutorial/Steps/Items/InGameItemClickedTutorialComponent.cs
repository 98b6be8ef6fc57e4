using System.Collections;

namespace Zorpa;

/// <summary>The player strikes one cell with a hammer.</summary>
public sealed class InGameItemClickedTutorialComponent : InGameItemTutorialComponent
{
    [Authored] public Pos3 TouchPos { get; set; }

    /// <summary>What is seen and said while the cell is chosen.</summary>
    [Authored] public Pos3EmphasisTutorialComponent? SubComponent { get; set; }

    [Authored] public InGameItemType ItemType { get; set; }

    protected override bool CanBeUsed => Game.Grid.GetCell(TouchPos)?.IsSkillTarget() == true;

    protected override IEnumerator? Use(TutorialView view)
    {
        if (Game.IngameItem.GetItem(ItemType) is not ItemWithSelection item) return null;
        if (SubComponent is { } step)
        {
            step.ArrowPos = TouchPos;
            view.InitTutorialView(step);
        }
        view.DisableTouch();
        return item.UseItemWithTutorial(SubComponent?.EmphasisPosList ?? [TouchPos], TouchPos, view);
    }
}
