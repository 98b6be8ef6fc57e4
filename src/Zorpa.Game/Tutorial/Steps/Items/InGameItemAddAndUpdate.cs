namespace Zorpa;

/// <summary>Gives the player the item that the lesson is about.</summary>
public sealed class InGameItemAddAndUpdate : TutorialComponent
{
    [Authored] public string ItemId { get; set; } = "";

    public override void Init(TutorialView? view)
    {
        AppDirector.Player?.AddItems(ItemId, 1);
        UIManager.GetUI<InGameItem>()?.Invalidate();
    }
}
