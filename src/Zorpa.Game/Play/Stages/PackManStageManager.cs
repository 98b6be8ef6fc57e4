using System.Collections;

namespace Zorpa;

/// <summary>
/// The board of a stage on which path-walkers stroll: each turn they go on by one cell, and eat it. Once they have eaten too much
/// of what the stage asks for, it is lost.
/// </summary>
public partial class PackManStageManager : MainGameStageManager
{
    private static List<PackmanBubble> Walkers => [.. Game.Grid.GetBubbleByType(BubbleType.PackMan).OfType<PackmanBubble>()];

    public override void OnGameStart()
    {
        foreach (var walker in Walkers)
        {
            walker.Default();
            Plan(walker);
            DrawEaterPath(walker, walker.Pos3, atOnce: false);
        }
        foreach (var goal in Game.StageClear.GetMissions())
        {
            if (QuentaResources.GameCondition($"{GameMode.PACKMAN}", goal) is { } condition) _loseCondition.Add(condition);
        }
        _packManStomach.Clear();
        EndMyCycle();
    }

    public override void OnReadyToNextTurn()
    {
        var walkers = Walkers;
        if (Game.Cycle.IsUnderPlay()) walkers.ForEach(walker => GoOn(walker, walkers));
        Util.Run(AwaitWalkers());
    }

    private IEnumerator AwaitWalkers()
    {
        while (_workingPackManList.Count > 0) yield return null;
        Walkers.ForEach(Plan);
        // Whoever was taken off the board needs no way any more.
        foreach (var (walker, way) in _pathDict)
        {
            if (walker is { IsCollected: true }) way.Remove();
        }
        EndMyCycle();
    }
}
