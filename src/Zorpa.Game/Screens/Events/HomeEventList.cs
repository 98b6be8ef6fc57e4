namespace Zorpa;

/// <summary>All running events, with the popups that tell of them.</summary>
[Bundleable("Home_P_EventList")]
[Later("the list")]
public class HomeEventList : BaseUI
{
    /// <summary>One of the popups is open.</summary>
    public static bool IsOpenEventPopup => false;

    public void ShowEventList() { }
}
