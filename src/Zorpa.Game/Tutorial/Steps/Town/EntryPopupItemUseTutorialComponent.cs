using System.Collections;

namespace Zorpa;

/// <summary>Something to take along, which the lesson gives.</summary>
public sealed class EntryPopupItemUseTutorialComponent : TemplateClickTutorialComponent
{
    [Authored] public string ItemId { get; set; } = "";

    /// <summary>Where it lies in the stage.</summary>
    [Authored] public List<Pos3> ItemBubblePosition { get; set; } = [];

    public override IEnumerator DoAction(Pos3? touched)
    {
        if (UIManager.GetUI<HomeEntryPopup>() is { } popup)
        {
            popup.SetTutorial();
            popup.SetTutorialItemCheck(ItemId);
        }
        if (!StageManager.SelectedTutorialGameItems.Contains(ItemId))
        {
            StageManager.SelectedTutorialGameItems.Add(ItemId);
            StageManager.ItemPosList.AddRange(ItemBubblePosition);
        }
        yield return null;
    }
}
