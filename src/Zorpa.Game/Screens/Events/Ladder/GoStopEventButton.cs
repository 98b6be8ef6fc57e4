/*
 * Opens the ladder popup of a go-stop event, from the button or for any caller of the static
 * method.
 */
using PB.Event;

namespace Zorpa;

/// <summary>To the old oak.</summary>
[Bundleable("Home_BtnGoStop")]
public sealed class GoStopEventButton : EventSideButton<PBGostopEventMaster>
{
    protected override void Open() => ShowGoStopEventPopup(Event);

    /// <summary>Null when it has no template.</summary>
    public static GoStopStagePopup? ShowGoStopEventPopup(PBGostopEventMaster master)
    {
        // The event may name its own template; a null or empty name falls back to
        // "Home_EventGoStop".
        var popup = UIManager.ShowUIByName<GoStopStagePopup>(master.PrefabName is { Length: > 0 } name ? name : "Home_EventGoStop");
        popup?.SetData(master);
        return popup;
    }
}
