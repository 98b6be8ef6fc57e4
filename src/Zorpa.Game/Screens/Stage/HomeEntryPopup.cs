namespace Zorpa;

/// <summary>What a stage asks for, before it begins.</summary>
[Bundleable("Home_P_Entry")]
[Later("items, the map and other visitors")]
public class HomeEntryPopup : HomeBaseEntryPopup
{
    /// <summary>It begins the stage again that was just played.</summary>
    public void SetRestart(bool isFail) { }

    /// <summary>Shows Gavri's oven when it is on.</summary>
    public void AttachNextEventButton() { }
}
