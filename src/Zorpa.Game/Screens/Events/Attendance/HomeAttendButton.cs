/*
 * Feeds the home screen's side button from the first attendance event and opens AttendEvent when
 * it is pressed. Without such an event, time, number and icon name fall back to defaults, and
 * OnEnabled asks for HomeIconNone.
 */
using PB.Enum;
using PB.Event;

namespace Zorpa;

/// <summary>To the garden, where a present waits every day.</summary>
[Bundleable("Home_BtnAttend")]
public sealed class HomeAttendButton : BaseSideButton
{
    protected override TimeSpan Span => Header?.TimeLeft(TimeManager.Now) ?? default;

    protected override int EventNo => Header?.EventNo ?? 0;

    protected override string GetIconName => Header?.HomeIconName ?? "";

    /// <summary>
    /// Looked up again at each access rather than kept.
    /// </summary>
    private static PBEventMaster? Header => EventManager.GetFirstAttendEvent()?.EventInfo.EventMaster;

    protected override void Open() => UIManager.ShowUI<AttendEvent>()?.ShowFromDeepLink();

    protected override void OnEnabled() => Invalidate(Header is null ? PBHomeIconType.HomeIconNone : PBHomeIconType.HomeIconTime);
}
