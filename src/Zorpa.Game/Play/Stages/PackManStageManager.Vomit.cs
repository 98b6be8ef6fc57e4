namespace Zorpa;

// What was eaten can come back.
public partial class PackManStageManager
{
    /// <summary>Somebody has eaten in this game.</summary>
    public bool ExistBubbleInStomach() => _packManStomach.Count > 0;

    /// <summary>Every walker goes back by so many steps, and gives back what it ate there.</summary>
    public void Vomit(int count)
    {
        var walkers = Walkers;
        for (; count > 0; count--) walkers.ForEach(GiveBack);
    }

    private void GiveBack(PackmanBubble walker)
    {
        if (_packManStomach.GetValueOrDefault(walker) is not [.., var last] eaten) return;
        eaten.RemoveAt(eaten.Count - 1);
        Game.Grid.PickBubbleIgnorePickableAt(walker.Pos3);
        Game.Grid.GetCell(last.PackManPos)!.PushBubble(walker);

        // Another walker may stand there by now.
        var others = Game.Grid.PickAllBubblesAt(last.Pos);
        if (_eatCells.Find(cell => cell.Pos3 == last.Pos) is { } eatenCell) PutBack(eatenCell);
        var cell = Game.Grid.GetCell(last.Pos)!;
        if (last.BubbleRestoreInfos.Count > 0) Game.Grid.RestoreBubbles(last, cell, asVomit: true);
        others.ForEach(cell.PushBubble);
        Game.StageClear.Recount();
    }

    /// <summary>What lay over the cell still does.</summary>
    private void PutBack(Cell cell)
    {
        _eatCells.Remove(cell);
        Game.Grid.RemoveCell(Game.Grid.GetCell(cell.Pos3)!);
        Game.Grid.Add(cell);
        cell.Active();
    }
}
