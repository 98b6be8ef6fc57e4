using System.Collections;
using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>
/// Plays a board alone, without goals and without an end: a tap puts the next bubble there, and whatever follows runs
/// through the phases of every stage.
/// </summary>
public sealed class BoardShow : Shooter
{
    private const float FlightTime = 0.18f;

    /// <summary>A drawing in content/stages.</summary>
    [Authored] private string _drawing = "";

    [Authored] private Map _map = null!;

    private QuentaStage _stage = null!;
    private Bubble? _next;

    public override BubbleID? ShootBubbleId => _next?.ID;

    /// <summary>The stage's other parts ask for its balance and colours as soon as they are made.</summary>
    protected override void OnCreated()
    {
        var drawing = Stages.Stage.Read(PBStageType.Main, 0, Host.Assets.Load<string>($"stages/{_drawing}"));
        MasterData.Initialize();
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = drawing.Balance };
        StageManager.BalanceInfo.StageGoalList.AddRange(
            drawing.Goals.Select(goal => new PBStageGoal { GoalType = goal.Key, GoalCount = goal.Value }));
        _stage = PBParser.ToQuentaStage(Stages.StageMap.Write(drawing));
    }

    protected override void OnStarted()
    {
        Localizator.PreInit();
        LocalizationManager.Init();
        Util.Run(Play());
    }

    public override void OnReadyToStart() => EndMyCycle();

    public override void OnGameStart() => EndMyCycle();

    public override void OnReady() => EndMyCycle();

    public override void OnPop() => EndMyCycle();

    public override void OnWaitForFire() => Run(WaitForTap());

    public override void OnFire() => Run(Shoot(_map.SelectedCell!));

    private IEnumerator Play()
    {
        Game.Stage.Stage = _stage;
        foreach (var actor in new IActor[] { Game.Grid, Game.Stage, Game.StageClear, Game.Pops, this }) Game.Cycle.AddActor(actor);
        yield return Game.Cycle.Do(Game.Cycle.ReadyToGameStart);
        yield return Game.Cycle.Do(Game.Cycle.GameStart);
        while (Game.Cycle.IsUnderPlay()) yield return Game.Cycle.DoTurnCycle();
    }

    private IEnumerator WaitForTap()
    {
        _next = Game.BubbleFactory.BuildReservedBubble();
        _next.AttachWithSortLayer(Object, "Shooter");
        _next.Transform.LocalPosition = default;
        _next.Appear();
        _map.TurnOnTouch();
        while (true)
        {
            while (!_map.IsReadyOk()) yield return null;
            var cell = _map.SelectedCell!;
            if (cell.IsShootable() && cell.BubbleID != _next.ID) break;
            cell.OnShootBlocked();
            _map.Clear();
        }
        _map.TurnOffTouch();
        EndMyCycle();
    }

    private IEnumerator Shoot(Cell cell)
    {
        var bubble = _next!;
        _next = null;
        bubble.Shoot();
        Tween.Move(bubble.Transform, cell.Transform.Position, FlightTime);
        yield return Wait.Seconds(FlightTime);
        if (cell.BubbleType == BubbleType.Normal) cell.PickBubbleIgnorePickable()?.RemoveSelfWithoutMissionUpdate(0);
        cell.Bubble = bubble;
        foreach (var neighbour in cell.NeighborCells()) neighbour.Bubble?.DoNeighborAttached();
        bubble.DoArrive();
        EndMyCycle();
    }
}
