namespace Zorpa;

/// <summary>The items below the board.</summary>
[Bundleable("Ingame_UI_Item")]
[Later("the bar itself")]
public class InGameItem : BaseUI
{
    /// <summary>Reads the numbers again.</summary>
    public void InvalidateWithoutAnim() { }

    /// <summary>A continue brought one of these.</summary>
    public void PlayInGameItemContinue(string itemId) { }

    /// <summary>An item that was being used goes back.</summary>
    public void OnGamePause() { }

    /// <summary>The player is about to be asked whether to play on.</summary>
    public void OnGameContinueOpen() { }
}
