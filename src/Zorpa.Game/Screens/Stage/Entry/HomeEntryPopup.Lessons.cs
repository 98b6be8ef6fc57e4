namespace Zorpa;

// What tutorials make of it.
public partial class HomeEntryPopup
{
    [Authored] private SceneObject _items = null!;
    [Authored] private SceneObject _tutorialItems = null!;

    /// <summary>The very first way into a stage.</summary>
    public void SetIntroTutorialMode(int stageNo)
    {
        ShowStage(stageNo);
        foreach (var button in new[] { _mapButton, _changeButton, _closeButton! }) button.Object.IsActive = false;
        ShowGuide(true);
    }

    /// <summary>The lesson gives the player things to take along.</summary>
    public void SetTutorial()
    {
        ShowItemRow(isLesson: true);
        foreach (var (slot, product) in _tutorialItems.FindAll<OutGameItemSlot>().Zip(OutGameProductInfo)) slot.SetSlot(product, this);
    }

    /// <summary>It has chosen one of them.</summary>
    public void SetTutorialItemCheck(string itemId)
    {
        foreach (var slot in _tutorialItems.FindAll<OutGameItemSlot>())
            if (slot.ItemId == itemId) slot.SetTutorialCheck();
    }

    private void ShowItemRow(bool isLesson) => (_items.IsActive, _tutorialItems.IsActive) = (!isLesson, isLesson);
}
