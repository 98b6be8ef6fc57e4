namespace Zorpa;

/// <summary>Asks before the player takes an item that works for a time.</summary>
[Bundleable("Home_P_TimeItem")]
[Later("its look and its buttons")]
public class HomeReceiveTimeItemPopup : BaseUI
{
    public string Description { get; private set; } = "";

    /// <summary>What its button does.</summary>
    public Action? ReceiveAction { get; private set; }

    public void SetTimeItemId(string itemId, int count, Action receiveAction) => ReceiveAction = receiveAction;

    public void SetDesc(string text) => Description = text;
}
