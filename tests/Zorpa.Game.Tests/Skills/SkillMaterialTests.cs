/*
 * Checks how skills read their written values and when a skill may be cast. Values are parsed from
 * a line such as "Count 3 5 7" and read by name and by the caster's level, through the small Part
 * class, which opens the protected readers to the tests. The casting test then takes one skill
 * through shots, a cast, a refused second cast and a new game.
 */
using PB.Stage;

namespace Zorpa.Tests;

public sealed class SkillMaterialTests : BoardTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so a level set in one doesn't reach the next.
    /// </summary>
    private readonly TestCaster _caster = new();

    /// <summary>
    /// Level 1 reads the first number and level 2 the second. Levels outside the list go to its
    /// nearest end: 0 gives 3 and 9 gives 7.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(1, 3)]
    [InlineData(2, 5)]
    [InlineData(9, 7)]
    public void A_value_goes_by_the_casters_level(int level, int value)
    {
        _caster.Level = level;
        // Count is written twice, and the first one wins. A name that isn't written gives 0 or
        // Normal instead of failing.
        var part = new Part { SkillKeys = SkillKeyList.Parse("Count 3 5 7, Count 1") };
        Assert.Equal((value, value), (part.Int(_caster, "Count"), part.Float(_caster, "Count")));
        Assert.Equal((0, BubbleType.Normal), (part.Int(_caster, "Else"), part.Kind(_caster, "Else")));
    }

    /// <summary>
    /// The written form is kept, even for a word that is neither a number nor a bubble type; a
    /// missing name gives an empty text.
    /// </summary>
    [Theory]
    [InlineData("Count 3", "3")]
    [InlineData("Count 1.5", "1.5")]
    [InlineData("Count LineBomb", "LineBomb")]
    [InlineData("Count much", "much")]
    [InlineData("Else 3", "")]
    public void Texts_show_a_value_as_it_is_written(string keys, string shown) =>
        Assert.Equal(shown, new Part { SkillKeys = SkillKeyList.Parse(keys) }.GetDescriptionKey(_caster, "Count"));

    [Fact]
    public void A_value_without_a_number_tells_how_to_write_it() =>
        Assert.Contains("MaxRemove 4 5 6", Assert.Throws<FormatException>(() => SkillKeyList.Parse("Count")).Message);

    [Fact]
    public void Whoever_writes_skills_keeps_the_values_that_are_still_read()
    {
        var part = new Part { SkillKeys = SkillKeyList.Parse("Count 1 2 3 4, Gone 5") };
        // Part declares Count and Form, so Gone is dropped and Form is added. RenewLevel(3) then
        // cuts Count to three values and fills Form with three zeros.
        part.AddSkillKey();
        part.RenewLevel(3);
        Assert.Equal(["Count", "Form"], part.SkillKeys.ConvertAll(key => key.Name));
        Assert.Equal([[1, 2, 3], [0, 0, 0]], part.SkillKeys.ConvertAll(key => key.IntKeys));
    }

    [Fact]
    public void A_skill_is_cast_once_in_a_stage_when_its_conditions_hold()
    {
        Board("a   b");
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = Balance };
        var skill = new SceneObject("Skill").Add<SkillMaterial>();
        skill.Conditions = [new TurnCondition { SkillKeys = SkillKeyList.Parse("TurnCount 2") }];
        skill.Actions = [new Part()];

        // One shot is too few for TurnCount 2, so this start has to be refused without marking the
        // skill as used.
        skill.DoFire(_caster);
        skill.StartActiveSkill(_caster);
        Assert.Equal((0, false), (_caster.Starts, skill.IsUsed));
        skill.DoFire(_caster);
        skill.StartActiveSkill(_caster);
        // The second start in a row must not reach the caster, which still counts one.
        skill.StartActiveSkill(_caster);
        Assert.Equal((1, true, false), (_caster.Starts, skill.IsUsed, skill.IsActiveUsable(_caster)));

        // A new game clears the use. The condition holds at once, with no further shots.
        skill.DoGameStart(_caster);
        Assert.True(skill.IsActiveUsable(_caster));
        Assert.Equal(skill, skill.Actions[0].Parent);
    }

    /// <summary>
    /// The ladder closes on itself: after the rainbow it begins again with the mini bomb, not with
    /// a normal bubble.
    /// </summary>
    [Theory]
    [InlineData(BubbleType.Normal, BubbleType.MiniBomb)]
    [InlineData(BubbleType.MiniBomb, BubbleType.LineBomb)]
    [InlineData(BubbleType.MegaBomb, BubbleType.RainbowBomb)]
    [InlineData(BubbleType.RainbowBomb, BubbleType.MiniBomb)]
    public void Bombs_grow_step_by_step(BubbleType from, BubbleType to) => Assert.Equal(to, BaseSkillComponent.UpgradeBomb(from));

    public sealed class Part : BaseSkillActionComponent
    {
        /// <summary>
        /// The attribute makes these two fields the keys that AddSkillKey knows, so renaming one
        /// changes which written values are kept.
        /// </summary>
        [SkillKeyProperty] public int Count;
        [SkillKeyProperty] public BubbleType Form;

        public int Int(ISkillCaster caster, string name) => GetIntKey(caster, name);

        public float Float(ISkillCaster caster, string name) => GetFloatKey(caster, name);

        public BubbleType Kind(ISkillCaster caster, string name) => GetBubbleTypeKey(caster, name);
    }
}
