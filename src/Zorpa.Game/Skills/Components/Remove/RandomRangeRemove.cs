namespace Zorpa;

/// <summary>Chance lays the shape anywhere on a line through the middle of the board, if only it finds something there.</summary>
public sealed class RandomRangeRemove : RangeRemove
{
    private List<Pos3> _selectedPosList = [];

    [Authored] public RandomRemoveType RandomType { get; set; }

    /// <summary>So many cells up and down.</summary>
    [Authored] public int VerticalRandom { get; set; }

    /// <summary>So many columns to the left and right.</summary>
    [Authored] public int HorizontalRandom { get; set; }

    public override void DoStartSkill(ISkillCaster caster)
    {
        _selectedPosList = RandomHelper.Random(GetValidPosLists(caster)) ?? [];
        base.DoStartSkill(caster);
    }

    public override bool IsException(ISkillCaster caster) => GetValidPosLists(caster).Count == 0;

    /// <summary>What was shown is what is struck.</summary>
    protected override List<Pos3> GetTargetPosList(ISkillCaster caster) => _selectedPosList;

    private List<List<Pos3>> GetValidPosLists(ISkillCaster caster)
    {
        var shape = GetRangePosList(caster);
        var center = Game.Grid.GetCenterCellPos();
        var choice = GetAxisList().ConvertAll(shift => shape.ConvertAll(step => Shift(step, shift) + center));
        return choice.FindAll(places => GetTargets(places).Any());
    }

    private List<Pos3> GetAxisList() => RandomType switch
    {
        RandomRemoveType.Horizontal => Cell.CellGrid.GetHorizontalCells(HorizontalRandom),
        RandomRemoveType.Vertical => Cell.CellGrid.GetVerticalCells(VerticalRandom),
        _ => [],
    };

    /// <summary>In a row, odd columns lie half a cell higher. Two of them would lift the shape by a whole one.</summary>
    private Pos3 Shift(Pos3 step, Pos3 shift) =>
        step + shift + (RandomType == RandomRemoveType.Horizontal && (step.x & shift.x & 1) != 0 ? Pos3.Down : Pos3.Zero);
}
