namespace Zorpa.Tests;

/// <summary>A skill that acts on a drawn board, where m is a mini bomb, r a rainbow, and l a leaf of two lives.</summary>
public abstract class BoardSkillTest : BoardTest
{
    protected BoardSkillTest()
    {
        Signs['m'] = Holding(BubbleType.MiniBomb);
        Signs['r'] = Holding(BubbleType.RainbowBomb);
        Signs['l'] = new Unit { OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf, Value = 2 }] };
    }

    protected TestCaster Caster { get; } = new();

    protected static SkillKeyList Keys(string text) => SkillKeyList.Parse(text);

    /// <summary>Nothing flows any more unless a phase wants it.</summary>
    protected void SettledBoard(string drawing)
    {
        Board(drawing);
        Host.Step(60);
    }

    /// <summary>Fifteen places at most, none beside another.</summary>
    protected void ScatteredBoard(string signs) =>
        SettledBoard(string.Join("\n\n\n\n", signs.Chunk(5).Select(row => string.Join("   ", row))));

    protected static int Shown(string effect) =>
        EffectFactory.Instance.Object.Children.Count(thing => thing.IsActive && thing.Name.StartsWith(effect, StringComparison.Ordinal));

    protected void Start(BaseSkillActionComponent skill)
    {
        skill.Initialize(Caster, new SceneObject("Skill").Add<SkillMaterial>());
        skill.DoStartSkill(Caster);
        skill.DoAction(Caster);
    }
}
