namespace Zorpa;

/// <summary>Too few bubbles of a kind are left for the goal, and nothing makes more.</summary>
public sealed class BubbleTypeCheckerComponent : GameConditionComponent
{
    [Authored] private BubbleType _checkType;

    /// <summary>The most that one of them brings.</summary>
    [Authored] private int _worth = 1;

    public override bool IsConditionSatisfied(params object[] values) =>
        IsOutOfReach(Game.Grid.GetObjectCount(_checkType) * _worth) && !Game.Grid.AllCells.Exists(cell => cell.Makes(_checkType));
}
