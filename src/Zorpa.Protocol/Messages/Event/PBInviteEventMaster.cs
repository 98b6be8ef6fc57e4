using Zorpa;

namespace PB.Event;

public sealed partial class PBInviteEventMaster : Message, IEventMaster
{
    /// <summary>The number of invitations that earns the last reward.</summary>
    public int Target() => RewardInfoList.LastOrDefault()?.InviteCount ?? 0;

    /// <summary>Whether there is a reward left to earn for a player who has invited so many.</summary>
    public bool IsRunning(int invited) => invited < Target();

    public bool ShowsBadge(int invited) => EventBadge && IsRunning(invited);
}
