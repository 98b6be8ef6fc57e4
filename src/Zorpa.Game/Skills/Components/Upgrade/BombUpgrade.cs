namespace Zorpa;

/// <summary>Lets some of the bombs on the board grow into the next larger ones.</summary>
public sealed class BombUpgrade : BaseUpgradeSkillComponent
{
    [SkillKeyProperty] public int MinCount;
    [SkillKeyProperty] public int MaxCount;

    /// <summary>All are those that aren't rainbows yet.</summary>
    [Authored] public List<BombTypes> BombTypeList { get; set; } = [];

    protected override float ShortestInterval => Clock.StepSeconds;

    public override void DoAction(ISkillCaster caster, params object?[] args) =>
        PlayUpgrade(DrawCells(caster, GetTargets(), nameof(MinCount), nameof(MaxCount)), UpgradeBomb);

    public override bool IsException(ISkillCaster caster) => GetTargets().Count == 0;

    private List<Cell> GetTargets() => BombTypeList.Contains(BombTypes.All)
        ? Game.Grid.GetCellList().FindAll(cell => cell.Bubble is { } bubble && bubble.IsSpecialBombExceptRainbow())
        : GetCellListFromTypeList(ToBubbleTypes(BombTypeList));
}
