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
        var visitors = MasterData.GetAllCharacterGroups()
            .SelectMany(visitor => Host.Assets.BuiltInNames<ObjectTemplate>($"character/{visitor.GroupId}"))
            .Where(name => name.EndsWith(Skill, StringComparison.OrdinalIgnoreCase))
            .Select(name => MasterData.GetCharacter(name.Split('/')[^1][..^Skill.Length].ToLowerInvariant())!)
            .ToList();
        Assert.NotEmpty(visitors);
        Assert.All(visitors, Check);
    }

    private static void Check(CharacterData data)
    {
        var visitor = QuentaResources.Character<CharacterBody>(data.Id)!.Object.Need<InGameCharacter>();
        visitor.SetGachaStart(data.MaxLevel);
        string[] words = [$"#skill_desc_{data.Id}", $"#{data.Id}_fail", $"#skill_ready_{data.GroupId}"];
        Assert.All(words, key => Assert.NotEqual(key, Localizator.ToLocalString(key)));
        Assert.DoesNotContain('%', visitor.GetSkillDescription() + visitor.GetSkillCondition());

        var skill = visitor.Object.Find<SkillMaterial>()!;
        Assert.Equal(SkillInvokeType.ACTIVE, skill.SkillType);
        foreach (Match value in Value().Matches(Localizator.ToLocalString(words[0]))) Assert.NotEqual("", skill.GetDescriptionKey(visitor, value.Groups[1].Value));
        Assert.All(skill.Actions, action => Assert.True(
            action.GetType().GetMethod(nameof(action.IsException))!.DeclaringType != typeof(BaseSkillActionComponent),
            $"{action.GetType().Name} keeps the skill locked for ever; write it among the ends."));
        foreach (var part in (BaseSkillComponent[])[.. skill.Conditions, .. skill.Actions, .. skill.Ends])
            Assert.Equal(part.GetKeyData().ToHashSet(), part.SkillKeys.Select(key => new SkillKeyData(key.Type, key.Name)).ToHashSet());
    }

    [GeneratedRegex(@"%(\w+)%")]
    private static partial Regex Value();
}
