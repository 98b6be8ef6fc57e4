namespace Zorpa;

/// <summary>Nothing can be shot at, or only with a ball of its own colour.</summary>
public sealed class NotShootableCellCheckerComponent : GameConditionComponent
{
    public override bool IsConditionSatisfied(params object[] values)
    {
        var cells = Game.Grid.AllCells.FindAll(cell => cell.IsShootable());
        return cells.Count == 0 || MainGameStageManager.IsEveryShotWasted(cells);
    }
}
