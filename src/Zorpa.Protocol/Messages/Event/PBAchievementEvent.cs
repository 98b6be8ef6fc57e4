/*
 * Tells whether the player's count meets an achievement's goal.
 */
using Zorpa;

namespace PB.Event;

public sealed partial class PBAchievementEvent : Message, IEventStep
{
    /// <summary>
    /// Null progress compares as false, even with a goal of 0.
    /// </summary>
    public bool IsReached(PBUserAchievement? progress) => progress?.Count >= Goal;
}
