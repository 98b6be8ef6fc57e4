namespace Zorpa;

/// <summary>Puts a bomb onto the board, if chance allows it. The more has popped in this turn, the larger it is.</summary>
public sealed class InsertRandomBombWithCombo : BaseSkillActionComponent
{
    private int _totalCombo;

    // How likely nothing is, and each bomb by how many bubbles it takes to make one.
    [SkillKeyProperty] public int FailProbability;
    [SkillKeyProperty] public int BombProbability4;
    [SkillKeyProperty] public int BombProbability5;
    [SkillKeyProperty] public int BombProbability6;
    [SkillKeyProperty] public int BombProbability7;

    /// <summary>So much farther each pop leads through these.</summary>
    [SkillKeyProperty] public int ComboPoint1;

    public override void DoReady(ISkillCaster caster) => _totalCombo = 0;

    public override void DoAfterPop(ISkillCaster caster, BubblePopInfo info) => _totalCombo++;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (Choose(caster) is not { IsFail: false } choice) return;
        foreach (var cell in Game.Grid.GetRandomCellsHasNormalBubble(1))
        {
            cell.Bubble = Game.BubbleFactory.BuildBubble(choice.BubbleType);
            cell.Bubble.Appear();
        }
    }

    private RandomBubble Choose(ISkillCaster caster)
    {
        var choice = GetRandomList(caster);
        var bonus = _totalCombo * GetIntKey(caster, nameof(ComboPoint1));
        var rest = RandomHelper.Random(0, choice.Sum(bubble => bubble.Probability)) + bonus;
        return choice.Find(bubble => (rest -= bubble.Probability) < 0) ?? choice[^1];
    }

    private List<RandomBubble> GetRandomList(ISkillCaster caster) =>
    [
        new(GetIntKey(caster, nameof(FailProbability))),
        new(BubbleType.MiniBomb, GetIntKey(caster, nameof(BombProbability4))),
        new(BubbleType.LineBomb, GetIntKey(caster, nameof(BombProbability5))),
        new(BubbleType.BigBomb, GetIntKey(caster, nameof(BombProbability6))),
        new(BubbleType.MegaBomb, GetIntKey(caster, nameof(BombProbability7))),
    ];
}
