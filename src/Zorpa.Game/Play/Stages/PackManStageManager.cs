using System.Collections;

namespace Zorpa;

/// <summary>
/// The board of a stage on which path-walkers stroll: each turn they go on by one cell, and eat it. Once they have eaten too much
/// of what the stage asks for, it is lost.
/// </summary>
public partial class PackManStageManager : MainGameStageManager
{
    private static List<PackmanBubble> Eaters => [.. Game.Grid.GetBubbleByType(BubbleType.PackMan).OfType<PackmanBubble>()];

    public override void OnGameStart()
    {
        foreach (var eater in Eaters)
        {
            eater.Default();
            Plan(eater);
            DrawEaterPath(eater, eater.Pos3, atOnce: false);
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
        var eaters = Eaters;
        if (Game.Cycle.IsUnderPlay()) eaters.ForEach(eater => GoOn(eater, eaters));
        Util.Run(AwaitEaters());
    }

    private IEnumerator AwaitEaters()
    {
        while (_workingPackManList.Count > 0) yield return null;
        Eaters.ForEach(Plan);
        EndMyCycle();
    }
}
