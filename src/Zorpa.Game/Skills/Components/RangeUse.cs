namespace Zorpa;

/// <summary>Strikes a shape around each place that the player chose. Where two of them meet, it strikes twice.</summary>
public sealed class RangeUse : BaseUseSkillComponent
{
    /// <summary>The first one is laid on; usually just the places themselves.</summary>
    [Authored] public List<RangePosList> RangePosLists { get; set; } = [new([Pos3.Zero])];

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (args is not [List<Pos3> chosen, ..] || RangePosLists is not [var shape, ..]) return;
        PlayUse([.. shape.PosList.SelectMany(step => chosen.Select(place => Game.Grid.GetCell(place + step))).OfType<Cell>()]);
    }
}
