namespace Zorpa;

/// <summary>Too few things of a kind still lie over cells for the goal.</summary>
public sealed class OnCellObjectCheckerComponent : GameConditionComponent
{
    [Authored] private OnCellObjectType _checkType;

    public override bool IsConditionSatisfied(params object[] values) =>
        IsOutOfReach(Game.Grid.GetOnCellObjectByTypeIgnoreDepth(_checkType).Count);
}
