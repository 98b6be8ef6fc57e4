/*
 * Has the player press the slot of ItemId in HomeEntryPopup, then hands the item and its places to
 * StageManager.
 */
namespace Zorpa;

/// <summary>Something to take along, which the lesson gives.</summary>
public sealed class EntryPopupItemUseTutorialComponent : ScreenClickTutorialComponent
{
    [Authored] public string ItemId { get; set; } = "";

    /// <summary>Where it lies in the stage.</summary>
    [Authored] public List<Pos3> ItemBubblePosition { get; set; } = [];

    /// <summary>
    /// Asks only for the open popup, not for a visible target as the base does.
    /// </summary>
    public override bool IsPossible => UIManager.IsActivated<HomeEntryPopup>();

    protected override SceneObject? Target =>
        UIManager.GetUI<HomeEntryPopup>()?.Object.FindAll<OutGameItemSlot>().Find(slot => slot.ItemId == ItemId)?.Object;

    public override void Init(TutorialView? view)
    {
        UIManager.GetUI<HomeEntryPopup>()?.SetTutorial();
        base.Init(view);
    }

    protected override void Press()
    {
        // Stands in for the base's click on a button, so the popup has to be told here.
        UIManager.GetUI<HomeEntryPopup>()?.SetTutorialItemCheck(ItemId);
        StageManager.SelectedTutorialGameItems.Add(ItemId);
        StageManager.ItemPosList.AddRange(ItemBubblePosition);
    }
}
