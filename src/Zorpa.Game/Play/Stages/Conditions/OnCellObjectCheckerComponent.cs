namespace Zorpa;

/// <summary>Too few things of a kind still lie over cells for their goal.</summary>
public sealed class OnCellObjectCheckerComponent : GameConditionComponent
{
    [Authored] private OnCellObjectType _checkType;

    public override bool IsConditionSatisfied(params object[] values) =>
        IsOutOfReach($"{_checkType}", Game.Grid.GetOnCellObjectByTypeIgnoreDepth(_checkType).Count);
}
