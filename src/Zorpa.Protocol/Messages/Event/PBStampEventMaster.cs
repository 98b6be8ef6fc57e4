using Zorpa;

namespace PB.Event;

public sealed partial class PBStampEventMaster : Message, IHomeEvent
{
    /// <summary>Whether every stamp is on the card, so that the player may hand it in.</summary>
    public bool IsComplete(PBUserAchievementEvent? record) =>
        AchievementEvent.All(stamp => stamp.IsReached(record?.UserAchievement.Step(stamp.Seq)));
}
