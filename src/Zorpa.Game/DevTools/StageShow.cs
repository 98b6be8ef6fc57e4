using System.Collections;
using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>
/// Plays a drawn board alone, without a server, without goals and without an end. Whatever follows a shot runs through the
/// phases of every stage.
/// </summary>
public sealed class StageShow : Game
{
    /// <summary>After the tutorials, which have rules of their own.</summary>
    private const int AnyStage = 2;

    /// <summary>A drawing in content/stages.</summary>
    [Authored] private string _drawing = "";

    private QuentaStage _map = null!;

    protected override void OnCreated()
    {
        var drawing = Stages.Stage.Read(PBStageType.Main, AnyStage, Host.Assets.Load<string>($"stages/{_drawing}"));
        _map = PBParser.ToQuentaStage(Stages.StageMap.Write(drawing));
        Localizator.PreInit();
        MasterData.Initialize();
        StageManager.SetStageInfo(AnyStage);
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = drawing.Balance };
        StageManager.BalanceInfo.StageGoalList.AddRange(
            drawing.Goals.Select(goal => new PBStageGoal { GoalType = goal.Key, GoalCount = goal.Value }));
        UIManager.GenerateManager();
        base.OnCreated();
    }

    protected override void buildManager()
    {
        Cycle = Util.GetSingletoneComponent<ShowCycle>();
        Stage = Util.GetSingletoneComponent<DrawnBoard>();
        Stage.Stage = _map;
        Grid = Util.GetSingletoneComponent<Cell.CellGrid>();
        Pops = Util.GetSingletoneComponent<PopManager>();
        StageClear = Util.GetSingletoneComponent<StageClearManager>();
        IngameItem = Util.GetSingletoneComponent<IngameItemManager>();
        BubbleFactory = Util.GetSingletoneComponent<BubbleFactory>();
        UI = Util.GetSingletoneComponent<GameUIManager>();
        LoadShooter(ShooterType.InfinityShooter);
        LoadInGameCharacter();
        AttachAllActorsToGameInstance();
        SetBg("IngameBg1");
    }

    private sealed class ShowCycle : MainGameManager
    {
        public override void RegistActors()
        {
            AddActor(Game.Grid);
            AddActor(Game.Stage);
            AddActor(Game.Pops);
            AddActor(Game.Shooter);
            AddActor(Game.Character);
        }
    }

    private sealed class DrawnBoard : MainGameStageManager
    {
        public override IEnumerator GetMapData()
        {
            yield return null;
        }
    }
}
