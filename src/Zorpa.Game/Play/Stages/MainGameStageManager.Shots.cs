namespace Zorpa;

public partial class MainGameStageManager
{
    private const float MessageTime = 3;

    /// <summary>Seconds in which the old bubbles shrink before the new ones grow.</summary>
    private const float ShuffleTime = 0.33f;

    /// <summary>
    /// False when nothing on the board can be shot, and then the stage is lost. When only bubbles of the shooter's own
    /// colour can, they are shuffled.
    /// </summary>
    public bool EnableShootableCells()
    {
        var cells = Game.Grid.GetCellList().FindAll(cell => cell.IsShootable());
        if (cells.Count == 0)
        {
            ShowMessage(balloon => balloon.ShowEndMessage());
            Game.Cycle.GoLose();
            return false;
        }
        if (IsEveryShotWasted(cells)) Shuffle(cells.FindAll(cell => cell.BubbleType == BubbleType.Normal));
        return true;
    }

    /// <summary>There are shots, but no way to win.</summary>
    private static void LoseGoal()
    {
        ShowMessage(balloon => balloon.ShowGameOverMessage());
        Game.Cycle.GoLose();
    }

    /// <summary>All these cells have the colour of the ball, and the next one is no better.</summary>
    public static bool IsEveryShotWasted(List<Cell> cells)
    {
        var colour = Game.Shooter.ShootBubbleId;
        return cells.TrueForAll(cell => cell.BubbleID == colour)
            && (!Game.Shooter.IsNextBubbleExist() || Game.Shooter.NextBubbleId == colour);
    }

    private static void Shuffle(List<Cell> cells)
    {
        foreach (var cell in cells)
        {
            var bubble = cell.PickBubbleIgnorePickable()!;
            bubble.Disappear();
            bubble.RemoveSelfWithoutMissionUpdate(ShuffleTime);
        }
        ShowMessage(balloon => balloon.ShowShuffleMessage());
        foreach (var cell in cells)
        {
            List<BubbleID> avoided = [.. cell.GetTypesFromNeighborToAvoidPop()];
            if (Game.Shooter.ShootBubbleId is { } colour) avoided.Add(colour);
            var bubble = Game.BubbleFactory.BuildRandomBubbleExcept(avoided);
            cell.PushBubble(bubble);
            bubble.Deactive();
            Util.DelayedAction(() => Show(bubble, cell), ShuffleTime);
        }
    }

    private static void Show(Bubble bubble, Cell cell)
    {
        // A quick shot may have taken it away already.
        if (!cell.HasBubble(bubble)) return;
        bubble.Active();
        bubble.Appear();
    }

    private static void ShowMessage(Action<ItemSpeechBalloon> message)
    {
        if (UIManager.ShowUI<ItemSpeechBalloon>() is not { } balloon) return;
        message(balloon);
        balloon.CloseAfter(MessageTime);
    }
}
