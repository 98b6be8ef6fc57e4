using PB.Event;

namespace Zorpa;

/// <summary>All running events, with the popups that tell of them.</summary>
[Bundleable("Home_P_EventList")]
[Later("the list")]
public class HomeEventList : BaseViewController
{
    /// <summary>A link has closed everything, and the event that it leads to isn't open yet.</summary>
    public static bool IsOpenEventPopup => false;

    public void ShowEventList() { }

    /// <param name="nextList">It was opened from the list, which waits behind it.</param>
    public void ShowEventPopup(PBPopupEventMaster data, bool nextList) { }
}
