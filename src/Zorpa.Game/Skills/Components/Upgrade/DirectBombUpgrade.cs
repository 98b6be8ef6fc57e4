namespace Zorpa;

/// <summary>Turns some bubbles of certain kinds into one other kind.</summary>
public sealed class DirectBombUpgrade : BaseUpgradeSkillComponent
{
    /// <summary>Each is as likely as the others, however many there are. One that is drawn in vain isn't made up for.</summary>
    [Authored] public List<BubbleType> beforeBombTypeList = [];

    [Authored] public BubbleType afterBombType;

    [SkillKeyProperty] public int MinCount;
    [SkillKeyProperty] public int MaxCount;

    protected override float ShortestInterval => Clock.StepSeconds;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (beforeBombTypeList.Count == 0) return;
        List<Cell> cells = [];
        for (var count = DrawCount(caster, nameof(MinCount), nameof(MaxCount)); count > 0; count--)
            cells.AddRange(GetCellListFromTypeList([beforeBombTypeList.GetRandomItem()]).Except(cells).Draw(1));
        PlayUpgrade(cells, _ => afterBombType);
    }

    public override bool IsException(ISkillCaster caster) => GetCellListFromTypeList(beforeBombTypeList).Count == 0;
}
