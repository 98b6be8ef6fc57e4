/*
 * Checks the shipped skills against their own texts and keys. Visitors are gathered from the names
 * of the built-in character templates, and each is built at its highest level and examined by
 * Check. There its texts must exist and have their values filled in, its actions must be able to
 * say when the skill can't be cast, and the keys written on a part must be just those that the
 * part declares.
 */
using System.Text.RegularExpressions;

namespace Zorpa.Tests;

public sealed partial class SkillContentTests : GameTest
{
    private const string Skill = "_Gd";

    [Fact]
    public void Each_visitors_skill_can_be_cast_and_its_texts_say_what_it_does()
    {
        Localizator.PreInit();
        MasterData.Initialize();
        // The last piece of an asset's path, without the ending and in lower case, is the
        // visitor's id: Wenri_Basic_Gd gives wenri_basic.
        var visitors = MasterData.GetAllCharacterGroups()
            .SelectMany(visitor => Host.Assets.BuiltInNames<ObjectTemplate>($"character/{visitor.GroupId}"))
            .Where(name => name.EndsWith(Skill, StringComparison.OrdinalIgnoreCase))
            .Select(name => MasterData.GetCharacter(name.Split('/')[^1][..^Skill.Length].ToLowerInvariant())!)
            .ToList();
        // Assert.All passes on an empty list, so a wrong folder or ending would otherwise go
        // unnoticed.
        Assert.NotEmpty(visitors);
        Assert.All(visitors, Check);
    }

    private static void Check(CharacterData data)
    {
        var visitor = QuentaResources.Character<CharacterBody>(data.Id)!.Object.Need<InGameCharacter>();
        visitor.SetGachaStart(data.MaxLevel);
        string[] words = [$"#skill_desc_{data.Id}", $"#{data.Id}_fail", $"#skill_ready_{data.GroupId}"];
        // A key without a text comes back unchanged, so equality means that the text is missing.
        Assert.All(words, key => Assert.NotEqual(key, Localizator.ToLocalString(key)));
        // A percent sign that is left over is a placeholder that found no value.
        Assert.DoesNotContain('%', visitor.GetSkillDescription() + visitor.GetSkillCondition());

        var skill = visitor.Object.Find<SkillMaterial>()!;
        Assert.Equal(SkillInvokeType.ACTIVE, skill.SkillType);
        foreach (Match value in Value().Matches(Localizator.ToLocalString(words[0]))) Assert.NotEqual("", skill.GetDescriptionKey(visitor, value.Groups[1].Value));
        // The declaring type tells whether an action, or a class between it and the base,
        // overrides IsException. The base's own version would keep the skill locked.
        Assert.All(skill.Actions, action => Assert.True(
            action.GetType().GetMethod(nameof(action.IsException))!.DeclaringType != typeof(BaseSkillActionComponent),
            $"{action.GetType().Name} keeps the skill locked for ever; write it among the ends."));
        // Compared as sets, so order and repeated names don't matter, but both a missing and a
        // surplus key fail.
        foreach (var part in skill.Parts)
            Assert.Equal(part.GetKeyData().ToHashSet(), part.SkillKeys.Where(key => !IsForText(key)).Select(key => DataOf(key, part)).ToHashSet());

        // What only an end reads stands at the condition, too, where texts find it. It has to say the same there.
        bool IsForText(SkillKey key) => !skill.Ends.Exists(end => end.SkillKeys.Contains(key))
            && skill.Ends.Exists(end => end.SkillKeys.Exists(read => read.Name == key.Name && read.FloatKeys.SequenceEqual(key.FloatKeys)));
    }

    /// <summary>Whole numbers serve as fractions, too.</summary>
    private static SkillKeyData DataOf(SkillKey key, BaseSkillComponent part) =>
        part.GetKeyData().Find(data => data.Name == key.Name && data.Type == SkillKeyType.Float && key.FloatKeys.Length > 0)
        ?? new SkillKeyData(key.Type, key.Name);

    /// <summary>
    /// Takes the name between two percent signs: %Count% gives Count in the first group.
    /// </summary>
    [GeneratedRegex(@"%(\w+)%")]
    private static partial Regex Value();
}
