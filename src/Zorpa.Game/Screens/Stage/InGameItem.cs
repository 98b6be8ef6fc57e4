namespace Zorpa;

/// <summary>The items below the board.</summary>
[Bundleable("Ingame_UI_Item")]
[Later("the bar itself")]
public class InGameItem : BaseUI
{
    /// <summary>An item that was being used goes back.</summary>
    public void OnGamePause() { }
}
