namespace Zorpa;

/// <summary>Too few bubbles of a kind are left for the goal, and nothing makes more.</summary>
public sealed class BubbleTypeCheckerComponent : GameConditionComponent
{
    [Authored] private BubbleType _checkType;

    public override bool IsConditionSatisfied(params object[] values) =>
        IsOutOfReach(Game.Grid.GetObjectCount(_checkType)) && !Game.Grid.AllCells.Exists(cell => cell.Makes(_checkType));
}
