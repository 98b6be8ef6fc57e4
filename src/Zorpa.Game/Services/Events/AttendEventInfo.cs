using PB.Event;

namespace Zorpa;

/// <summary>An event that rewards coming back, with the player's days in it.</summary>
/// <param name="UserEventInfo">Null before the first day.</param>
public sealed record AttendEventInfo(PBAttendanceEventMaster EventInfo, PBUserAttendanceEvent? UserEventInfo)
{
    public int CurrentUserDay => UserEventInfo?.UserEventDay ?? 0;
}
