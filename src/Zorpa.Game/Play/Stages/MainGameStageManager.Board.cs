namespace Zorpa;

public partial class MainGameStageManager
{
    /// <summary>Cells of the grid being built that the map gives bubbles.</summary>
    protected List<Cell> BubbleExistCells { get; } = [];

    /// <summary>Makes the cell of a unit.</summary>
    public Cell AttachCellByUnit(Unit unit)
    {
        var cell = QuentaResources.Cell(unit.CellType)!;
        cell.Pos3 = unit.Pos;
        cell.NextCellPos3s = unit.TheCellToBring is { Count: > 0 } directions ? [.. directions] : [Pos3.Up, Pos3.LeftUp, Pos3.RightUp];
        Game.Grid.Add(cell);
        return cell;
    }

    /// <summary>Lays a bubble of the map on top of the cell, unless one of the same kind is there already.</summary>
    public void AttachBubbleToCell(Cell cell, QuentaStage_Bubble entry)
    {
        if (cell.IsBuilder() || cell.Bubble?.BubbleType == entry.BubbleType) return;
        cell.PushBubble(entry.BubbleType == BubbleType.Normal
            ? Game.BubbleFactory.BuildBubble(entry.Color, cell.GetTypesFromNeighborToAvoidPop())
            : Game.BubbleFactory.BuildBubble(entry.BubbleType, new BubbleModelData { Life = 1, Value = (short)entry.Value }));
    }

    /// <summary>Lays an object of the map over the cell.</summary>
    public void AttachCellObjectToCell(Cell cell, QuentaStage_OnCellObject entry)
    {
        var thing = QuentaResources.OnCellObject(entry.OnCellObjectType, $"{entry.OnCellObjectType}")!.Need<BaseOnCellObject>();
        thing.SetValue(entry.Value);
        thing.AddParent(cell);
    }

    /// <summary>The colours that the map gives the shooter first. What is reserved last is shot first.</summary>
    protected void ReserveFirstSelectBubbles(QuentaStage stage)
    {
        for (var i = (stage.SelectedColor?.Count ?? 0) - 1; i >= 0; i--)
        {
            if (stage.SelectedColor![i] is not (MapEditor_BubbleColor.NONE or MapEditor_BubbleColor.RANDOM_BUBBLE) and var colour)
                Game.BubbleFactory.ForceReserveShootBubbleType(colour.ToIndex());
        }
    }

    private void BuildBoard(QuentaStage stage)
    {
        stage.Check();
        StageBubbleTypeCount = stage.StageBubbleTypeCount < MIN_BUBBLE_TYPE_COUNT ? MAX_BUBBLE_TYPE_COUNT : stage.StageBubbleTypeCount;
        Game.BubbleFactory.BuildPool();
        Game.Grid.InitGrid(stage);
        foreach (var template in stage.Templates)
        {
            if (template.Units.Count == 0) continue;
            FillGrid(template.Units);
            Game.Grid.PrepareMoveMovePath(template);
            Game.Grid.GoNextGridWithoutViewChange();
        }
        Game.Grid.ResetGridIndexAfterInit();
        Game.BubbleFactory.BuildReservedQueue();
        ReserveFirstSelectBubbles(stage);
        Game.Grid.ArrangeCenterPosition();
        if (StageManager.Kind.CellColour is not { } colour || Game.Instance is SkillPreviewGame) return;
        Game.Grid.SetCellDefaultColor(colour);
        foreach (var cloud in Game.Grid.AllCells.OfType<ScriptedBuilderCell>()) cloud.SetDefaultColor(StageManager.Kind.CloudColour);
    }

    /// <summary>Random colours come after the given ones, so that they can avoid completing a match with them.</summary>
    private void FillGrid(List<Unit> units)
    {
        BubbleExistCells.Clear();
        var withBubbles = units.Where(unit => unit.Bubbles is { Count: > 0 }).ToList();
        var empty = units.Except(withBubbles).ToList();
        foreach (var unit in withBubbles)
        {
            var cell = AttachCellByUnit(unit);
            if (!cell.IsBuilder()) BubbleExistCells.Add(cell);
        }
        foreach (var unit in withBubbles.OrderBy(unit => unit.Bubbles!.Any(bubble => bubble.Color == MapEditor_BubbleColor.RANDOM_BUBBLE))) Fill(unit);
        foreach (var unit in empty)
        {
            var cell = AttachCellByUnit(unit);
            if (cell.IsBuilder()) cell.SetMakeUnit(unit);
        }
        foreach (var unit in units) Cover(unit);
        CheckPopBatched();
    }

    private void Fill(Unit unit)
    {
        if (Game.Grid.GetCell(unit.Pos) is not { } cell) return;
        if (cell.IsBuilder()) cell.SetMakeUnit(unit);
        else foreach (var bubble in unit.Bubbles!) AttachBubbleToCell(cell, bubble);
    }

    private void Cover(Unit unit)
    {
        if (unit.OnCellObjects is not { } things || Game.Grid.GetCell(unit.Pos) is not { } cell) return;
        foreach (var thing in things) AttachCellObjectToCell(cell, thing);
    }

    /// <summary>Nothing pops before the first shot: whatever would gets another colour.</summary>
    private void CheckPopBatched()
    {
        foreach (var cell in BubbleExistCells)
        {
            if (cell.BubbleID is null || Game.Grid.CalculatePopCount(cell) < Cell.CellGrid.MIN_POP_NUM) continue;
            cell.SwitchColor(Game.BubbleFactory.GetBubbleHashExcept(cell.GetTypesFromNeighborToAvoidPop()));
            // The next cells are judged by what lies here now.
            cell.UpdateBubbleColor();
        }
    }
}
