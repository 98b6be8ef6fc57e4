using Google.Protobuf.Reflection;
using PB.Enum;

namespace PB.Event;

/// <summary>What events ask for, and how far the player is with it.</summary>
public static class Feats
{
    private static readonly EnumDescriptor Types = PBEnumReflection.Descriptor.FindTypeByName<EnumDescriptor>(nameof(PBAchievementType));

    /// <summary>"STAGE_CLEAR": its words and its picture are found by this. Empty for one that isn't known here.</summary>
    public static string TypeName(this IFeat feat) => Types.FindValueByNumber((int)feat.AchievementType)?.Name ?? "";

    /// <summary>A stage may bring more than was missing.</summary>
    public static bool IsReached(this IFeat feat, PBUserAchievement? progress) => progress?.Count >= feat.Goal;

    /// <summary>The reward waits to be taken.</summary>
    public static bool CanBeRewarded(this IFeat feat, PBUserAchievement? progress) => feat.IsReached(progress) && !progress!.Rewarded;

    /// <summary>Those with a reward that waits to be taken.</summary>
    public static IEnumerable<IFeat> Waiting(this IEnumerable<IFeat> feats, PBUserAchievementEvent? record) =>
        feats.Where(feat => feat.ItemId != "" && feat.CanBeRewarded(record?.UserAchievement.Step(feat.Seq)));
}
