namespace Zorpa;

/// <summary>Turns some bubbles of certain kinds into bombs. Which ones, chance decides for each.</summary>
public sealed class BombUpgrade2 : BaseUpgradeSkillComponent
{
    private static readonly BubbleType[] Bombs =
        [BubbleType.MiniBomb, BubbleType.LineBomb, BubbleType.BigBomb, BubbleType.MegaBomb, BubbleType.RainbowBomb];

    [SkillKeyProperty] public int MinCount;
    [SkillKeyProperty] public int MaxCount;

    [Authored] public List<BubbleType> TargetType { get; set; } = [];

    // How likely each bomb is, by how many bubbles it takes to make one.
    [Authored] public int BombProb4 { get; set; }
    [Authored] public int BombProb5 { get; set; }
    [Authored] public int BombProb6 { get; set; }
    [Authored] public int BombProb7 { get; set; }
    [Authored] public int BombProbRainbow { get; set; }

    private int[] Weights => [BombProb4, BombProb5, BombProb6, BombProb7, BombProbRainbow];

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (IsException(caster)) return;
        var cells = DrawCells(caster, GetCellListFromTypeList(TargetType), nameof(MinCount), nameof(MaxCount));
        PlayUpgrade(cells, _ => Bombs[RandomHelper.Probability(Weights)]);
    }

    public override bool IsException(ISkillCaster caster) => Weights.Sum() <= 0 || GetCellListFromTypeList(TargetType).Count == 0;
}
