/*
 * Gathers the cells that hold the listed kinds of bomb, draws some of them within the two skill
 * keys, and passes these to PlayRemove.
 */
namespace Zorpa;

/// <summary>Sets off some of the bombs on the board.</summary>
public sealed class BombExplosion : BaseRemoveSkillComponent
{
    [SkillKeyProperty] public int MinRemove;
    [SkillKeyProperty] public int MaxRemove;

    [Authored] public List<BombTypes> BombTypeList { get; set; } = [];

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var bombs = DrawCells(caster, GetBombCells(), nameof(MinRemove), nameof(MaxRemove));
        if (bombs.Count > 0) PlayRemove(caster, bombs);
    }

    /// <summary>
    /// With All in the list, each cell's type is tested instead, and other entries no longer
    /// matter.
    /// </summary>
    private List<Cell> GetBombCells() => BombTypeList.Contains(BombTypes.All)
        ? Game.Grid.GetCellList().FindAll(cell => cell.BubbleType.IsSpecialBomb())
        : GetCellListFromTypeList(ToBubbleTypes(BombTypeList));
}
