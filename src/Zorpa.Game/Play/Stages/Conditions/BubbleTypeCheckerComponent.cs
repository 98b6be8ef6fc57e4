namespace Zorpa;

/// <summary>Too few bubbles of a kind are left for its goal, and nothing makes more.</summary>
public sealed class BubbleTypeCheckerComponent : GameConditionComponent
{
    [Authored] private BubbleType _checkType;

    /// <summary>The goal's name, when it isn't that of the kind.</summary>
    [Authored] private string _goal = "";

    /// <summary>The most that one of them brings.</summary>
    [Authored] private int _worth = 1;

    public override bool IsConditionSatisfied(params object[] values) =>
        IsOutOfReach(_goal is "" ? $"{_checkType}" : _goal, Game.Grid.GetObjectCount(_checkType) * _worth)
        && !Game.Grid.AllCells.Exists(cell => cell.Makes(_checkType));
}
