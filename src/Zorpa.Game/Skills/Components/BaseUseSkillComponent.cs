namespace Zorpa;

/// <summary>Strikes cells as a hammer does.</summary>
public abstract class BaseUseSkillComponent : BaseSkillActionComponent
{
    /// <summary>Seconds between the stroke and the pops.</summary>
    private const float StrokeTime = 0.4f;

    [Authored] public SkillUseType UseType { get; set; }

    protected void PlayUse(List<Cell> cells)
    {
        foreach (var cell in cells) cell.UseSkill(UseType, StrokeTime);
        Game.Grid.ChangedCellList.AddRange(cells);
    }
}
