using Zorpa;

namespace PB.Event;

public sealed partial class PBVictoryEventMaster : Message, IEventMaster
{
    /// <summary>The reward that a step adds; steps are counted from 1.</summary>
    public PBVictoryEventReward? RewardOf(int step) => RewardInfoList.ElementAtOrDefault(step - 1);

    /// <summary>What a stage starts with at a step: its reward and those of all steps before.</summary>
    public IEnumerable<PBVictoryEventReward> RewardsUpTo(int step) => RewardInfoList.Take(step);

    /// <summary>Whether a reply's record replaces the held one; no record does too.</summary>
    public bool Accepts(PBUserVictoryEvent? record) => record is null || record.EventNo == EventMaster?.EventNo;
}
