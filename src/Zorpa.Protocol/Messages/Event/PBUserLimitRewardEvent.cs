using Zorpa;

namespace PB.Event;

public sealed partial class PBUserLimitRewardEvent : Message, IEventRecord
{
    /// <summary>Takes over a newer state in place, because screens hold on to the record.</summary>
    public void Take(PBUserLimitRewardEvent newer)
    {
        AllClearRewarded = newer.AllClearRewarded;
        CurrentLimitCount = newer.CurrentLimitCount;
        StageNo.Clear();
        StageNo.Add(newer.StageNo);
    }
}
