using PB.Event;

namespace Zorpa;

/// <summary>What an event asks for, as players read it.</summary>
internal static class FeatWords
{
    /// <summary>"Clear 20 stages", or "Pop 20 bubbles: Gavri" where only one kind counts.</summary>
    public static string Title(this IFeat feat)
    {
        var words = Localizator.ToLocalString($"#achievement_name_{feat.TypeName().ToLowerInvariant()}", $"{feat.Goal}");
        return feat.SubType == "" ? words : Localizator.ToLocalString("#achievement_name_of_kind", words, NameOf(feat.SubType));
    }

    /// <summary>A stage may bring more than was missing, and nobody needs to see that.</summary>
    public static string Count(this IFeat feat, PBUserAchievement? progress) => $"{Math.Min(progress?.Count ?? 0, feat.Goal)}";

    /// <summary>A friend, a bomb, or something that lies in the way.</summary>
    private static string NameOf(string kind)
    {
        var name = kind.ToLowerInvariant();
        string[] keys = [$"#{name}_basic_name", $"#item_out_{name}_name", $"#ui_ingame_bubble_{name}"];
        return keys.Select(key => Localizator.ToLocalString(key)).FirstOrDefault(words => !Localizator.IsLocalStringKey(words)) ?? kind;
    }
}
