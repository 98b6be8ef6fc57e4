/*
 * Looks up an item by its type on the touch, reports it as a choice and uses it.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The item acts at once.</summary>
public sealed class SelectionItemUseTutorialComponent : TemplateClickTutorialComponent
{
    [Authored] public InGameItemType ItemType { get; set; }

    public override IEnumerator DoAction(Pos3? touched)
    {
        // Without such an item nothing is reported or used.
        if (Game.IngameItem.GetItem(ItemType) is { } item)
        {
            Game.Tell(ChoiceType.Item, item.GetId());
            Game.IngameItem.UseItem(item);
        }
        yield return null;
    }
}
