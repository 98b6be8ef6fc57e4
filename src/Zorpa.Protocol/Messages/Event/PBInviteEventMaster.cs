using Zorpa;

namespace PB.Event;

public sealed partial class PBInviteEventMaster : Message, IEventMaster
{
    /// <summary>The number of invitations that earns the last reward.</summary>
    public int Target() => RewardInfoList.LastOrDefault()?.InviteCount ?? 0;

    /// <summary>Whether there is a reward left to earn.</summary>
    /// <param name="invited">The player's invitations, as far as they are known.</param>
    public bool IsRunning(int? invited) => RewardInfoList.Count > 0 && (invited is null || invited < Target());

    public bool ShowsBadge(int? invited) => EventBadge && IsRunning(invited);
}
