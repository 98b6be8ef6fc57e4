using PB.Event;

namespace Zorpa;

/// <summary>A step of an event on which the last stage made a difference.</summary>
public sealed record UserAchievementDiff(
    PBUserAchievementEvent MainEvent, PBUserAchievement PrevData, PBUserAchievement CurrentData);
