using PB.Enum;
using Zorpa;

namespace PB.Event;

public sealed partial class PBStampEventMaster : Message, IHomeEvent
{
    /// <summary>The card is full, and the player still has it.</summary>
    public bool CanBeHandedIn(PBUserAchievementEvent? record) =>
        record is { UserStatus: PBUserAchievementStatus.Progress } && IsComplete(record);

    /// <summary>Whether every stamp is on the card.</summary>
    public bool IsComplete(PBUserAchievementEvent? record) =>
        AchievementEvent.All(stamp => stamp.IsReached(record?.UserAchievement.Step(stamp.Seq)));
}
