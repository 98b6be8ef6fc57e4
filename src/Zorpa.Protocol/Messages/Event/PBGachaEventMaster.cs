using Zorpa;

namespace PB.Event;

public sealed partial class PBGachaEventMaster : Message, IEventMaster
{
    /// <summary>An end further away than this means that the gacha stays.</summary>
    private static readonly TimeSpan Forever = TimeSpan.FromDays(3650);

    public bool ShowsTimeLeft(DateTime now) => EventMaster?.TimeLeft(now) <= Forever;
}
