namespace Zorpa;

/// <summary>The items below the board.</summary>
[Bundleable("Ingame_UI_Item")]
[Later("the bar itself")]
public class InGameItem : BaseUI
{
    /// <summary>Fills the slots anew.</summary>
    public void Invalidate() { }

    /// <summary>Reads the numbers again.</summary>
    public void InvalidateWithoutAnim() { }

    /// <summary>A continue brought one of these.</summary>
    public void PlayInGameItemContinue(string itemId) { }

    /// <summary>An item that was being used goes back.</summary>
    public void OnGamePause() { }

    public void OnGameContinueOpen() { }

    /// <summary>Also those that aren't seen, because they act by themselves.</summary>
    public List<Item> GetAllItems() => [];

    /// <summary>Makes one that acts by itself.</summary>
    public Item? AddOutGameItem(string itemId) => null;

    /// <summary>It was bought, and is used at once.</summary>
    public void OnBuyItem(string itemId) { }

    /// <summary>An item has done its work, or was put back.</summary>
    public void RestoreSlot() { }
}
