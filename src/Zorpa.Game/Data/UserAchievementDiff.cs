using PB.Event;

namespace Zorpa;

/// <summary>A step of an event on which the last stage made a difference.</summary>
public sealed record UserAchievementDiff(PBUserAchievementEvent MainEvent, PBUserAchievement PrevData, PBUserAchievement CurrentData)
{
    /// <summary>What it asks for; null for a step that isn't known.</summary>
    public IFeat? Feat => EventManager.GetFeat(MainEvent.EventNo, CurrentData.Seq);

    /// <summary>That was what had been missing.</summary>
    public bool IsJustReached => Feat is { } feat && feat.IsReached(CurrentData) && !feat.IsReached(PrevData);
}
