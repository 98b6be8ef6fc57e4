namespace Zorpa;

/// <summary>The values of one part of a skill.</summary>
public sealed class SkillKeyList : List<SkillKey>
{
    /// <summary>As content writes it: "MinRemove 3 4 5, MaxRemove 4 5 6".</summary>
    public static SkillKeyList Parse(string text) => [.. text.Split(',').Select(SkillKey.Parse)];
}
