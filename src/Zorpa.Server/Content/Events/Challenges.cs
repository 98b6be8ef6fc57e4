using PB.Event;

namespace Zorpa.Backend;

/// <summary>Whoever has won all main stages finds others under the stars. Each week all stars fall asleep again.</summary>
internal static class Challenges
{
    public static Recurring<PBEventMaster> All { get; } =
        new EveryFewDays<PBEventMaster>(11_000_000, every: 7, days: 7, (header, _) => header.Called("space", "event/scene_space"));
}
