namespace Zorpa;

/// <summary>Chooses its targets itself.</summary>
public class AutoShooter : Shooter
{
    public const int MAX_BALL_COUNT = 99;

    protected override int FirstCount =>
        Game.Instance is AutoGame { AutoGameMode: AutoGame.AutoMode.Statistic } ? MAX_BALL_COUNT : base.FirstCount;

    /// <summary>Balls used in this game.</summary>
    public int GetUseBallCount() => FirstCount - GetRemainTurn();

    public override void OnGameStart()
    {
        InitCountObj();
        ReadyToNextBubble();
        Game.Character.GetBody().Active();
        EndMyCycle();
    }

    public override void OnWaitForFire()
    {
        FindFiringTarget();
        EndMyCycle();
    }

    /// <summary>One faulty shot costs one game, not the run.</summary>
    public override void OnFire()
    {
        // A turn without a target costs its ball, too: else the game would never end.
        if (!SelectedCell.Exists()) ConsumeBall();
        try
        {
            base.OnFire();
        }
        catch (Exception error)
        {
            Host.Log.Error(this, error);
            Host.Scenes.Load(Scene.INGAME_AUTO_SCENE);
        }
    }

    public override void OnEndSkill()
    {
        FindFiringTarget();
        EndSkillCycle();
    }

    private void FindFiringTarget()
    {
        var best = ((NeuronLearningGameManager)Game.Cycle).GetBestInfoByAgent();
        var target = best.Cell ?? FindLonelyBubble() ?? Game.Grid.GetCellList().Find(IsGoodTarget);
        if (best.BubbleID is not null && best.BubbleID == NextBubbleId) DoExchange();
        if (target.Exists()) SelectCellByOthers(target.Pos3);
    }

    /// <summary>Nobody misses one that touches none of its colour.</summary>
    private Cell? FindLonelyBubble() => Game.Grid.GetCellList()
        .Find(cell => IsGoodTarget(cell) && cell.NeighborCells().All(neighbour => neighbour.BubbleID != cell.BubbleID));
}
