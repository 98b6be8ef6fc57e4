/*
 * Moves the offsets of the current level onto the middle cell, marks these places when the skill
 * starts, and later removes a draw of the targets among them. DoStartSkill and DoAction each call
 * GetTargetPosList, so an override that leaves the places to chance must keep its answer between
 * the two. Subclasses decide through IsTarget what can be hit, and through PlayRange what happens
 * to it.
 */
namespace Zorpa;

/// <summary>Removes some bubbles within a shape on the middle of the board, which it shows first. It grows with the level.</summary>
public class RangeRemove : BaseRemoveSkillComponent
{
    [SkillKeyProperty] public int RangeLevel;
    [SkillKeyProperty] public int MinRemove;
    [SkillKeyProperty] public int MaxRemove;

    [Authored] public List<RangePosList> RangePosLists { get; set; } = [new()];

    /// <summary>For whoever writes skills: as many levels are offered.</summary>
    [Authored] public int MaxRangeLevel { get; set; } = 1;

    /// <summary>
    /// Levels count from 1: a MaxRangeLevel of 2 gives "Level 1" and "Level 2", and 0 gives an
    /// empty list.
    /// </summary>
    public List<string> RangeLevelPopupOptions => [.. Enumerable.Range(1, MaxRangeLevel).Select(level => $"Level {level}")];

    public override void DoStartSkill(ISkillCaster caster) => SelectCellArea(GetTargetPosList(caster));

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var places = GetTargetPosList(caster);
        if (places.Count > 0) PlayRange(caster, DrawCells(caster, GetTargets(places), nameof(MinRemove), nameof(MaxRemove)));
    }

    public override bool IsException(ISkillCaster caster) => !GetTargets(GetTargetPosList(caster)).Any();

    protected virtual bool IsTarget(Cell cell) => IsValidCell(cell);

    protected virtual void PlayRange(ISkillCaster caster, List<Cell> cells) => PlayRemove(caster, cells);

    protected virtual List<Pos3> GetTargetPosList(ISkillCaster caster)
    {
        var center = Game.Grid.GetCenterCellPos();
        return GetRangePosList(caster).ConvertAll(step => step + center);
    }

    /// <summary>
    /// OfType drops the places for which GetCell gives null, so IsTarget only ever sees real cells.
    /// </summary>
    protected IEnumerable<Cell> GetTargets(List<Pos3> places) =>
        places.Select(Game.Grid.GetCell).OfType<Cell>().Where(IsTarget);

    protected List<Pos3> GetRangePosList(ISkillCaster caster) => RangePosList.OfLevel(RangePosLists, GetIntKey(caster, nameof(RangeLevel)));
}
