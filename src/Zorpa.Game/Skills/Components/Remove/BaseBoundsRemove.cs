namespace Zorpa;

/// <summary>
/// Removes some bubbles below a shape, which lies where the middle of the board was when the game began. Content measures it in
/// twentieths of a cell's radius, y down.
/// </summary>
public abstract class BaseBoundsRemove : BaseRemoveSkillComponent
{
    [SkillKeyProperty] public int MinRemove;
    [SkillKeyProperty] public int MaxRemove;

    private BoundsSkillHelper? _boundsHelper;

    public override void Initialize(ISkillCaster caster, SkillMaterial parent)
    {
        base.Initialize(caster, parent);
        _boundsHelper = AttachHelper();
    }

    public override void DoAction(ISkillCaster caster, params object?[] args) => _boundsHelper?.GetBoundedCells(cells =>
        PlayRemove(caster, DrawCells(caster, cells.Where(IsValidCell), nameof(MinRemove), nameof(MaxRemove))));

    protected abstract BoundsSkillHelper AttachHelper();
}
