namespace PB.Event;

/// <summary>How far the player is with what events ask for.</summary>
public static class Feats
{
    /// <summary>A stage may bring more than was missing.</summary>
    public static bool IsReached(this IFeat feat, PBUserAchievement? progress) => progress?.Count >= feat.Goal;

    /// <summary>The reward waits to be taken.</summary>
    public static bool CanBeRewarded(this IFeat feat, PBUserAchievement? progress) => feat.IsReached(progress) && !progress!.Rewarded;
}
