using PB.Event;

namespace Zorpa;

/// <summary>What an event asks for, as players read it.</summary>
internal static class FeatWords
{
    /// <summary>"Clear 20 stages".</summary>
    public static string Title(this IFeat feat) =>
        Localizator.ToLocalString($"#achievement_name_{feat.TypeName().ToLowerInvariant()}", $"{feat.Goal}");

    /// <summary>A stage may bring more than was missing, and nobody needs to see that.</summary>
    public static string Count(this IFeat feat, PBUserAchievement? progress) => $"{Math.Min(progress?.Count ?? 0, feat.Goal)}";
}
